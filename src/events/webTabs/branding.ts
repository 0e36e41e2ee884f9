import type { Theme } from '@/foundation/theme/types';

const CHANGED = 'brandingConfigurationChanged';

/** What the timeline page knows of the group's look, in the order in which it expects it. */
const brandingOf = ({ colorMode, colors }: Theme) => ({
  isDarkMode: colorMode === 'dark',
  mainTitleColor: colors.mainTitleColor,
  mainTextColor: colors.mainTextColor,
  mainColor: colors.mainColor,
  buttonTextColor: colors.buttonTextColor,
  backgroundSkinColor: colors.backgroundSkinColor,
  backgroundCardsColor: colors.backgroundCardsColor,
});

/** A value for a script. The colours come from a server: none of them can end its text or the script. */
const literal = (value: unknown) =>
  JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

/** Gives the page its look before it draws itself. */
export const setBranding = (theme: Theme) =>
  `window.brandingConfiguration = ${literal(brandingOf(theme))}; true;`;

/** Tells a page that is there already. */
export const changeBranding = (theme: Theme) =>
  `document.dispatchEvent(new CustomEvent('${CHANGED}', { detail: ${literal(brandingOf(theme))} })); true;`;

/** The same as a message, for a page in a browser's frame. */
export const brandingMessage = (theme: Theme) => ({ type: CHANGED, detail: brandingOf(theme) });
