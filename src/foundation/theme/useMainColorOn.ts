import { readableOn } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

/** The group's main colour, for words and glyphs. Where it would drown, that of the titles. */
export function useMainColorOn(background: 'backgroundSkinColor' | 'backgroundCardsColor') {
  const { colors } = useTheme();
  return readableOn(colors[background], colors.mainColor, colors.mainTitleColor);
}
