/*
 * Draws one message over the full page: an icon on a disc, a heading, a text and, if given, a
 * button. The colours come from two fixed sets, picked by the device's colour scheme, and the same
 * four roles serve every part of the page.
 */
import { Pressable, StyleSheet, useColorScheme, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import * as palette from '@/foundation/theme/colors';
import { BUTTON_BORDER_RADIUS, PRIMARY_BOTTOM_HEIGHT } from '@/foundation/theme/sizes';
import { T40, T60, T61 } from '@/foundation/theme/textStyles';

const { BACKGROUND_COLOR_CURRENT: paper, GREY_700: ink } = palette;
/**
 * Both sets need the same four keys, as the page reads them without knowing which set it has. The
 * button turns the page's colours round, with strong as its fill and ground as its label, so these
 * two have to contrast.
 */
const light = { ground: paper, disc: palette.OFF_WHITE_300, strong: ink, soft: palette.GREY_600 };
const dark = { ground: '#1B1B1B', disc: '#2E2E2E', strong: paper, soft: palette.GREY_400 };

type Props = {
  icon: GlyphName;
  title: string;
  text: string;
  button?: { text: string; onPress: () => void };
};

/** Stands in place of the whole app. There is no store here, so no theme and no shared button. */
export function NoticePage({ icon, title, text, button }: Props) {
  // A scheme that is null or unknown gets the light set.
  const { ground, disc, strong, soft } = useColorScheme() === 'dark' ? dark : light;
  return (
    <View style={[styles.page, { backgroundColor: ground }]}>
      <View style={[styles.disc, { backgroundColor: disc }]}>
        <CustomIcon name={icon} size={36} color={strong} />
      </View>
      <Text role="heading" style={[T40, styles.text, { color: strong }]}>
        {title}
      </Text>
      <Text style={[T61, styles.text, { color: soft }]}>{text}</Text>
      {button ? (
        <Pressable
          role="button"
          onPress={button.onPress}
          style={({ pressed }) => [
            styles.button,
            { backgroundColor: pressed ? soft : strong, outlineColor: strong },
          ]}
        >
          <Text style={[T60, { color: ground }]}>{button.text}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * The radius of 44 is half of 88, which makes the disc a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 88,
    height: 88,
    marginBottom: 12,
    borderRadius: 44,
  },
  text: { maxWidth: 320, textAlign: 'center' },
  button: {
    ...BUTTON_BORDER_RADIUS,
    justifyContent: 'center',
    height: PRIMARY_BOTTOM_HEIGHT,
    marginTop: 20,
    paddingHorizontal: 40,
    outlineOffset: 2,
  },
});
