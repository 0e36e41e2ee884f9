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

export type Theme = { colorMode: ColorMode; colors: ThemeColors & { linkColor: string } };

/** A group's settings as the server sends them and as an organiser's build carries them. */
export type GroupSettings = Partial<ThemeColors> & {
  eventGroupId?: number;
  accountId?: number;
  appName?: string;
  mainIcon?: string;
  loginScreenBackground?: string;
  secondaryColor?: string;
  linkColor?: string;
  mainTitleColorDarkmode?: string;
  mainTextColorDarkmode?: string;
  backgroundSkinColorDarkmode?: string;
  backgroundCardsColorDarkmode?: string;
  buttonTextColorDarkmode?: string;
  bannerImage?: string;
  hideBannerText?: boolean;
  splashScreenDuration?: number;
  removeBranding?: boolean;
  headerText?: string;
  greeting?: string;
  showGreetingName?: boolean;
  emailFeedbackTo?: string;
  emailFeedbackBcc?: string;
  oneEventApp?: boolean;
  loginTicketIdEnabled?: boolean;
  veskDesign?: boolean;
  darkmodeEnabled?: boolean;
};

/** The `eventGroupConfig` slice: the settings, and the two colour sets made of them. */
export type EventGroupConfig = GroupSettings & {
  colorMode: ColorMode;
  lightModeColors: ThemeColors;
  darkModeColors: ThemeColors;
};
