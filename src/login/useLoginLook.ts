/*
 * Supplies one set of colours for the sign-in pages, in the same shape whichever app is running.
 * The general app gets a constant object made when the module loads, while a white label app gets
 * one built from the current theme on each call. Buttons in both sets go through one helper, whose
 * border takes the fill colour unless another is given.
 */
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import * as palette from '@/foundation/theme/colors';
import { deriveInputBgColor, derivePressedColor } from '@/foundation/theme/colorTools';
import type { Theme } from '@/foundation/theme/types';
import { mainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

/** A button's colours, as the buttons take them. */
const button = (fill: string, text: string, border = fill) => ({
  backgroundColor: fill,
  borderColor: border,
  buttonTextColor: text,
});

const { TARVOMAIN_COLOR_CURRENT: ink, BACKGROUND_COLOR_CURRENT: paper } = palette;

/** The general app looks the same whatever group somebody was in last, and in either mode. */
const ownLook = {
  backgroundColor: paper,
  titleColor: palette.LOGIN_TITLE_COLOR,
  textColor: palette.TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
  noteColor: palette.GREY_600,
  main: button(ink, palette.WHITE),
  outlined: button(paper, ink, ink),
  quiet: button(paper, ink),
  overPicture: {},
  field: {
    inputStyle: { backgroundColor: paper },
    borderColor: palette.GREY_400,
    inputTextColor: ink,
    deleteButtonColor: ink,
  },
};

/**
 * The return type is taken from ownLook, so a part added there has to be supplied here as well.
 */
function organisersLook({ colors, colorMode }: Theme): typeof ownLook {
  const { mainColor, mainTextColor, backgroundSkinColor: skin, buttonTextColor } = colors;
  // Outlined and quiet buttons draw their text right on the skin colour, the outlined one through
  // a transparent fill, so their colour is asked for against that background. The main button is
  // filled with mainColor itself and doesn't need it.
  const accent = mainColorOn('backgroundSkinColor', colors);
  return {
    backgroundColor: skin,
    titleColor: colors.mainTitleColor,
    textColor: mainTextColor,
    noteColor: mainTextColor,
    main: button(mainColor, buttonTextColor),
    outlined: button('transparent', accent, accent),
    quiet: button(skin, accent),
    overPicture: {
      buttonTextColor,
      backgroundColor: mainColor,
      activeBackgroundColor: derivePressedColor(mainColor),
    },
    field: {
      inputStyle: { backgroundColor: deriveInputBgColor({ colorMode, backgroundColor: skin }) },
      borderColor: colorMode === 'dark' ? palette.OFF_WHITE_100 : palette.OFF_WHITE_600,
      inputTextColor: mainTextColor,
      deleteButtonColor: mainTextColor,
    },
  };
}

/** The colours of the sign-in: the app's own, or those of the organiser whose app it is. */
export function useLoginLook() {
  // The theme is read even when ownLook is returned, because a hook has to run on every render.
  const theme = useTheme();
  return WhiteLabelConfig.isWL ? organisersLook(theme) : ownLook;
}
