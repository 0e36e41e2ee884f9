/*
 * Completes an organiser's plan with default colours, pictures, texts and app settings. Other
 * builders read the account and the feedback address from the result, and both have to come from
 * the plan, as there is no default for them.
 */
import type { GroupPlan } from '../content/groups';
import type { GroupSettings } from '../records';

/** The settings of an organiser's events, as the platform starts everybody off. */
export function toGroup(plan: GroupPlan, address: string): GroupSettings {
  // Pictures are filed under the group's own id, so a new group needs files of these names in its
  // folder.
  const pictures = `${address}/pictures/groups/${plan.eventGroupId}`;
  // The plan is spread last, so whatever it sets replaces the default above, pictures and colours
  // included. A default added below that spread could no longer be overridden.
  return {
    whiteLabelApp: true,
    whiteLabelStatus: 'published',
    mainFontType: 'helvetica',
    mainFontId: null,
    secondaryFontId: null,

    mainTitleColor: '#25262d',
    mainTitleColorDarkmode: '#ffffff',
    mainTextColor: '#000000',
    mainTextColorDarkmode: '#b8b8b8',
    buttonTextColor: '#ffffff',
    buttonTextColorDarkmode: '#ffffff',
    backgroundSkinColor: '#f4f4f4',
    backgroundSkinColorDarkmode: '#121212',
    backgroundCardsColor: '#ffffff',
    backgroundCardsColorDarkmode: '#232323',

    mainIcon: `${pictures}/icon.webp`,
    loginScreenBackground: `${pictures}/login.webp`,
    bannerImage: `${pictures}/banner.webp`,
    splashScreen: `${pictures}/splash.webp`,
    splashScreenDuration: 0,
    headerImage: `${pictures}/header.webp`,
    showHeaderImage: true,

    bannerText: 'Welcome',
    hideBannerText: false,
    headerText: '',
    showGreetingName: true,
    removeBranding: false,
    darkmodeEnabled: true,

    emailFeedbackBcc: 'feedback@tarvolo.example',
    emailFeedbackSubject: 'I’d like to share my feedback',
    googleAnalyticsId: '',
    dynamicLinksConfig: {
      domain: 'https://links.localhost',
      androidPackageName: 'com.qrdinc.qrdevents',
      iosStoreId: '1000000002',
      iosBundleId: 'com.qrdinc.qrdevents',
    },

    oneEventApp: false,
    loginTicketIdEnabled: true,
    veskDesign: true,
    ...plan,
  };
}
