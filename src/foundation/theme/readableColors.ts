import { inkOn, isDark, readableOn } from '@/foundation/theme/colorTools';
import type { ThemeColors } from '@/foundation/theme/types';

/**
 * An organiser's colours, with words that can be read on every page, card and button. Of colours
 * that don't go together, the page and the main colour stay.
 */
export function readableColors(chosen: ThemeColors): ThemeColors {
  const { backgroundSkinColor: skin, backgroundCardsColor, mainColor } = chosen;
  const cards = isDark(backgroundCardsColor) === isDark(skin) ? backgroundCardsColor : skin;
  const onBoth = (color: string) =>
    [skin, cards].reduce((best, under) => readableOn(under, best, inkOn(skin)), color);
  return {
    ...chosen,
    backgroundCardsColor: cards,
    mainTitleColor: onBoth(chosen.mainTitleColor),
    mainTextColor: onBoth(chosen.mainTextColor),
    buttonTextColor: readableOn(mainColor, chosen.buttonTextColor, inkOn(mainColor)),
  };
}
