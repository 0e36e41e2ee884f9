/*
 * Keeps a group's settings and its two colour sets in the store. The state starts from the build's
 * settings with defaults in the gaps; settings from the server are then laid over it, and both
 * sets are made anew from them. A change of mode copies the set in use to the top of the slice,
 * where it stays until newer settings or another change of mode overwrite it.
 */
import type { GroupSettings } from '@/api/records/eventGroups';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { UPDATE_APP_SETTINGS_ONLINE, UPDATE_COLOR_MODE } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import * as defaults from '@/foundation/theme/colors';
import type { EventGroupConfig, ThemeColors } from '@/foundation/theme/types';

const DEFAULT_COLORS: ThemeColors = {
  mainColor: defaults.TARVOMAIN_COLOR_CURRENT,
  mainTitleColor: defaults.TARVOMAIN_TITLE_COLOR_CURRENT,
  mainTextColor: defaults.TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
  backgroundSkinColor: defaults.BACKGROUND_COLOR_CURRENT,
  backgroundCardsColor: defaults.BACKGROUND_CARDS_COLOR_CURRENT,
  buttonTextColor: '#ffffff',
};
/**
 * The defaults double as the list of names, so a colour added there is picked everywhere.
 */
const COLOR_NAMES = Object.keys(DEFAULT_COLORS) as (keyof ThemeColors)[];

/**
 * A colour that `read` doesn't find stays null or undefined behind the cast, so
 * `initialGroupConfig` puts its fallbacks inside `read`.
 */
const pickColors = (read: (name: keyof ThemeColors) => string | null | undefined) =>
  Object.fromEntries(COLOR_NAMES.map((name) => [name, read(name)])) as ThemeColors;

/** The server names a group's dark colours by a suffix; the main colour serves both modes. */
const darkColorsOf = (settings: Partial<GroupSettings>) =>
  pickColors((name) =>
    name === 'mainColor' ? settings.mainColor : settings[`${name}Darkmode` as const],
  );

/** Starts from the build's own settings, which an organiser's app has and the general one hasn't. */
export function initialGroupConfig(build: Partial<GroupSettings>): EventGroupConfig {
  // Only null and undefined give way to the default; an empty string would stay.
  const lightModeColors = pickColors((name) => build[name] ?? DEFAULT_COLORS[name]);
  const dark = darkColorsOf(build);
  return {
    colorMode: 'light',
    lightModeColors,
    darkModeColors: pickColors((name) => dark[name] ?? lightModeColors[name]),
    darkmodeEnabled: false,
    linkColor: defaults.TARVOMAIN_LINK_COLOR_DEPRECATED,
    secondaryColor: defaults.TARVOSECONDARY_COLOR_DEPRECATED,
    splashScreenDuration: 0,
    removeBranding: false,
    headerText: '',
    oneEventApp: false,
    loginTicketIdEnabled: true,
    veskDesign: false,
    ...build,
  };
}

const initialState = initialGroupConfig(WhiteLabelConfig.wlBuildTimeEventGroupConfig);

export function eventGroupConfigReducer(
  state = initialState,
  { type, payload }: StoreAction,
): EventGroupConfig {
  switch (type) {
    case UPDATE_APP_SETTINGS_ONLINE:
      return {
        ...state,
        ...payload.data,
        lightModeColors: pickColors((name) => payload.data[name]),
        darkModeColors: darkColorsOf(payload.data),
      };
    case UPDATE_COLOR_MODE: {
      // The payload is the mode itself. An empty one, or "dark" for a group without a dark mode,
      // is stored as "light".
      const isDark = payload === 'dark' && state.darkmodeEnabled;
      return {
        ...state,
        colorMode: isDark ? 'dark' : 'light',
        ...(isDark ? state.darkModeColors : state.lightModeColors),
      };
    }
    default:
      return state;
  }
}
