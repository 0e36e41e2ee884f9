import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Emoji, type EmojiName } from '@/components/avatars/Emoji';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { GREY_400, GREY_500, GREY_700, WHITE } from '@/foundation/theme/colors';
import { T50 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

export const blobSize = { BIG: 60, SMALL: 48, TINY: 40 } as const;

type Props = {
  size?: number;
  letter?: string;
  emoji?: EmojiName;
  /** Shows the sign for a person. */
  icon?: boolean;
  letterColor?: string;
  backgroundColor?: string;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Stands where somebody has no picture. */
export function ImageBlob({
  size = blobSize.BIG,
  letter,
  emoji,
  icon = false,
  letterColor = WHITE,
  backgroundColor,
  borderColor = 'transparent',
  style,
}: Props) {
  const isDark = useTheme().colorMode === 'dark';
  const shape = { width: size, height: size, borderRadius: size / 2 };
  const color = backgroundColor ?? (isDark ? GREY_700 : GREY_400);
  return (
    <View style={[styles.blob, shape, { borderColor, backgroundColor: color }, style]}>
      {icon ? <CustomIcon name="user-line-vesk" size={0.4 * size} color={GREY_500} /> : null}
      {emoji ? <Emoji name={emoji} size={0.6 * size} /> : null}
      {letter ? <Text style={[T50, { color: letterColor }]}>{letter}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  blob: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
