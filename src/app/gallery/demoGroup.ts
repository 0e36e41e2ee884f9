import { GroupSettings } from '@/api/records/eventGroups';
import { parse } from '@/api/valibot';

/** The colours of an organiser, so that no component is only right in the app's own. */
export const demoGroup = parse(GroupSettings, {
  eventGroupId: 1,
  appName: 'Component gallery',
  headerText: 'Component gallery',
  darkmodeEnabled: true,
  mainColor: '#2c3271',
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
});
