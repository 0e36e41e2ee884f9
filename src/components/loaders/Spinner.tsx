import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ReactReduxContext } from 'react-redux';
import { spoken } from '@/foundation/texts/spoken';
import { TARVOMAIN_COLOR_CURRENT, WHITE } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';
import { BusyRing } from '@/platform/busyRing';

type Props = {
  loaderSize?: { width?: number; height?: number };
  /** The light variant, for dark backgrounds. It is the one of the dark colour mode anyway. */
  white?: boolean;
  /** The colour of the text that it stands for. Wins over the variants. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

function Ring({ loaderSize, white, color, containerStyle }: Props) {
  return (
    <View style={[styles.container, loaderSize, containerStyle]}>
      <BusyRing
        label={spoken.loading}
        size={loaderSize?.height ?? loaderSize?.width ?? 24}
        color={color ?? (white ? WHITE : TARVOMAIN_COLOR_CURRENT)}
      />
    </View>
  );
}

function ThemedRing({ white, ...props }: Props) {
  const { colorMode } = useTheme();
  return <Ring {...props} white={white || colorMode === 'dark'} />;
}

/** Also turns before there is a store, and so a theme. */
export const Spinner = (props: Props) =>
  useContext(ReactReduxContext) ? <ThemedRing {...props} /> : <Ring {...props} />;

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', zIndex: 100 },
});
