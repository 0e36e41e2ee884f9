/*
 * Checks which colours screens get as the device, the group's settings and the store change, and
 * how often the mode is written to the store. A faked `Appearance` stands in for the device:
 * `turn` sets its answer and calls the listeners that the mounted screens have added. Each screen
 * leaves its latest theme in `themes`, and a spy on the store's dispatch shows what was written.
 */
import { act, render } from '@testing-library/react-native';
import { Appearance, type ColorSchemeName } from 'react-native';
import { Provider } from 'react-redux';
import { someGroupSettings } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import type { GroupSettings } from '@/api/records/eventGroups';
import { UPDATE_APP_SETTINGS_ONLINE, UPDATE_COLOR_MODE } from '@/foundation/store/actionTypes';
import { initialGroupConfig } from '@/foundation/theme/slice';
import type { Theme } from '@/foundation/theme/types';
import { getThemeSelector, useTheme } from '@/foundation/theme/useTheme';

const [LIGHT, DARK] = ['#f4f4f4', '#121212'];
const settings = someGroupSettings({
  darkmodeEnabled: true,
  mainColor: '#2c3271',
  linkColor: '#3399cc',
  backgroundSkinColor: LIGHT,
  backgroundSkinColorDarkmode: DARK,
});

let appearance: ColorSchemeName;
const listeners = new Set<() => void>();

beforeEach(() => {
  appearance = 'light';
  // Reads the variable at each call, so a test can change the answer after the screens are
  // mounted.
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => appearance);
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation((listener) => {
    listeners.add(listener as () => void);
    return { remove: () => listeners.delete(listener as () => void) } as never;
  });
});

/** What the screens have. */
const themes: Theme[] = [];

/**
 * Runs at each drawing, so its place in `themes` holds the newest theme.
 */
function Screen({ place }: { place: number }) {
  themes[place] = useTheme();
  return null;
}

/** Three screens of a group's app, and what they tell the store. */
function open(group: GroupSettings) {
  const store = storeWith();
  store.dispatch({ type: UPDATE_APP_SETTINGS_ONLINE, payload: { data: group } });
  // Set after the settings are in, so that they aren't recorded, and before the screens are drawn,
  // so that they get the watched dispatch.
  const dispatch = jest.spyOn(store, 'dispatch');
  render(
    <Provider store={store}>
      {[0, 1, 2].map((place) => (
        <Screen key={place} place={place} />
      ))}
    </Provider>,
  );
  return {
    store,
    turn(to: ColorSchemeName) {
      // The new value has to be there before the listeners run, since React then asks
      // `getColorScheme` again and redraws only if the answer differs.
      appearance = to;
      act(() => listeners.forEach((listener) => void listener()));
    },
    modesWritten: () =>
      dispatch.mock.calls
        .map(([action]) => action as unknown as { type: string; payload: string })
        .filter(({ type }) => type === UPDATE_COLOR_MODE)
        .map(({ payload }) => payload),
  };
}

test('all screens follow the device, and the first one writes it down', () => {
  const { store, turn, modesWritten } = open(settings);
  turn('dark');
  for (const { colorMode, colors } of themes) {
    expect(colorMode).toBe('dark');
    expect(colors).toMatchObject({ backgroundSkinColor: DARK, mainColor: '#2c3271' });
    expect(colors.linkColor).toBe('#3399cc');
  }
  // Three screens see the change, but the first effect to run sets the shared `lastColorMode`, and
  // the others find it equal to their mode.
  expect(modesWritten()).toEqual(['dark']);
  expect(store.getState().eventGroupConfig.backgroundSkinColor).toBe(DARK);

  // The settings bring their light colours to the top of the slice. Screens stay dark.
  act(() => void store.dispatch({ type: UPDATE_APP_SETTINGS_ONLINE, payload: { data: settings } }));
  expect(store.getState().eventGroupConfig).toMatchObject({
    colorMode: 'dark',
    backgroundSkinColor: LIGHT,
  });
  // `useTheme` chooses between the two sets and doesn't read the colours at the top of the slice.
  expect(themes[0].colors.backgroundSkinColor).toBe(DARK);

  turn('unspecified' as ColorSchemeName);
  expect(themes[0]).toMatchObject({ colorMode: 'light', colors: { backgroundSkinColor: LIGHT } });
  // The store keeps "light" for the empty mode, so the two go on differing. It is `lastColorMode`
  // that stops a second write.
  expect(modesWritten()).toEqual(['dark', '']);
  expect(store.getState().eventGroupConfig.colorMode).toBe('light');
});

test('a group without a dark mode stays light', () => {
  const { turn, modesWritten } = open({ ...settings, darkmodeEnabled: false });
  turn('dark');
  expect(themes[0]).toMatchObject({ colorMode: 'light', colors: { backgroundSkinColor: LIGHT } });
  // The mode is "light" whatever the device says, and the store starts with that, so there is
  // nothing to write.
  expect(modesWritten()).toEqual([]);
});

test('a dark page counts as dark in the light mode, too', () => {
  const { modesWritten } = open({ ...settings, backgroundSkinColor: DARK });
  // The theme's `colorMode` comes from how dark the background is, while the mode compared with
  // the store is still "light".
  expect(themes[0]).toMatchObject({ colorMode: 'dark', colors: { backgroundSkinColor: DARK } });
  expect(modesWritten()).toEqual([]);
});

test('before the server is asked, an organiser’s app has its own colours by day and by night', () => {
  expect(initialGroupConfig(settings)).toMatchObject({
    lightModeColors: { backgroundSkinColor: LIGHT },
    darkModeColors: { backgroundSkinColor: DARK, mainColor: '#2c3271' },
  });
});

test('code outside screens can ask for the light colours', () => {
  appearance = 'dark';
  const state = open(settings).store.getState();
  expect(getThemeSelector(state).colors.backgroundSkinColor).toBe(DARK);
  // Without respect for the mode the group counts as having no dark one, and the light set is
  // taken.
  const light = getThemeSelector(state, { respectColorMode: false });
  expect(light.colors.backgroundSkinColor).toBe(LIGHT);
});
