import { readableOn } from '@/foundation/theme/colorTools';
import type { ThemeColors } from '@/foundation/theme/types';
import { useTheme } from '@/foundation/theme/useTheme';

type Background = 'backgroundSkinColor' | 'backgroundCardsColor';

/** The group's main colour, for words and glyphs. Where it would drown, that of the titles. */
export const mainColorOn = (background: Background, colors: ThemeColors) =>
  readableOn(colors[background], colors.mainColor, colors.mainTitleColor);

export const useMainColorOn = (background: Background) =>
  mainColorOn(background, useTheme().colors);
