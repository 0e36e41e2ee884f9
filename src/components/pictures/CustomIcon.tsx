import { type ColorValue, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import glyphSet from '@/assets/icons/appicons.json';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Text } from '@/components/text/Text';

const { fontFamily } = glyphSet.preferences.fontPref.metadata;

/** The character of every glyph name. An entry may carry several names, split at commas. */
const characters = new Map(
  glyphSet.icons.flatMap(({ properties: { name, code } }) =>
    name.split(/\s*,\s*/).map((one) => [one, String.fromCodePoint(code)] as const),
  ),
);

/** A glyph as text, for `GLYPH_FONT`. */
export const characterOf = (name: GlyphName) => characters.get(name);

type Props = {
  name: GlyphName;
  /** Side of the glyph's square, as for a font size. */
  size: number;
  color: ColorValue;
  style?: StyleProp<TextStyle>;
};

/** One glyph of the icon font. Screen readers pass it by: what it stands for carries the label. */
export function CustomIcon({ name, size, color, style }: Props) {
  return (
    <Text
      aria-hidden
      accessible={false}
      allowFontScaling={false}
      selectable={false}
      style={[GLYPH_FONT, { fontSize: size, lineHeight: size, color }, style]}
    >
      {characterOf(name)}
    </Text>
  );
}

export const { GLYPH_FONT } = StyleSheet.create<{ GLYPH_FONT: TextStyle }>({
  GLYPH_FONT: { fontFamily, fontWeight: 'normal', fontStyle: 'normal', includeFontPadding: false },
});
