/*
 * Draws a heading on the theme's background, with a back button above it if the caller gives
 * `onBack`. That one prop also decides who keeps clear of the status bar: with it the page adds
 * the top inset itself, without it the page has its plain padding.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Text } from '@/components/text/Text';
import { useAppRoute } from '@/foundation/navigation/hooks';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /** The name of the route when left out. */
  title?: string;
  /** For a screen that has no header. */
  onBack?: () => void;
};

/** A page that shows nothing but its title. */
export function PlainScreen({ title, onBack }: Props) {
  const { colors } = useTheme();
  // Stands in for an empty `title` as well as for a missing one.
  const { name } = useAppRoute();
  // Used with `onBack` alone. `paddingTop` then replaces the general padding at the top and
  // doesn't add to it: an inset of 40 and a margin of 16 give 56.
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.page,
        { backgroundColor: colors.backgroundSkinColor },
        onBack && { paddingTop: top + VERTICAL_MARGIN_CURRENT },
      ]}
    >
      {onBack ? (
        <TertiaryButtonVesk
          name="arrow-left-line-vesk"
          marginLeft={0}
          style={styles.back}
          onPress={onBack}
        />
      ) : null}
      <Text role="heading" style={[T40, { color: colors.mainTitleColor }]}>
        {title || name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    gap: VERTICAL_MARGIN_CURRENT,
  },
  back: { alignSelf: 'flex-start' },
});
