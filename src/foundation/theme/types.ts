import type { GroupSettings } from '@/api/records/eventGroups';

/** The colours that a group can choose, for one colour mode. */
export type ThemeColors = {
  mainColor: string;
  mainTitleColor: string;
  mainTextColor: string;
  backgroundSkinColor: string;
  backgroundCardsColor: string;
  buttonTextColor: string;
};

/** Empty when the device reports no appearance. */
export type ColorMode = 'light' | 'dark' | '';

export type Theme = { colorMode: 'light' | 'dark'; colors: ThemeColors & { linkColor: string } };

/** The `eventGroupConfig` slice: the settings, and the two colour sets made of them. */
export type EventGroupConfig = Partial<GroupSettings> & {
  colorMode: ColorMode;
  lightModeColors: ThemeColors;
  darkModeColors: ThemeColors;
};
