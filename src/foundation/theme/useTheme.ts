import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { createContext, useContext, useEffect, useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';
import { UPDATE_COLOR_MODE } from '@/foundation/store/actionTypes';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { isDark } from '@/foundation/theme/colorTools';
import { readableColors } from '@/foundation/theme/readableColors';
import type { ColorMode, EventGroupConfig, Theme, ThemeColors } from '@/foundation/theme/types';

type Inputs = Pick<
  EventGroupConfig,
  'darkmodeEnabled' | 'lightModeColors' | 'darkModeColors' | 'linkColor'
> & { deviceColorMode: string | null | undefined };

const groupConfigSelector = (state: RootState) => state.eventGroupConfig;

/** The browser and some phones report "no preference" in words; only these two are modes. */
const asColorMode = (reported: string | null | undefined): ColorMode =>
  reported === 'light' || reported === 'dark' ? reported : '';

/** Which of a group's two colour sets is in use. */
const chooseMode = (
  darkmodeEnabled: Inputs['darkmodeEnabled'],
  deviceColorMode: Inputs['deviceColorMode'],
) => (darkmodeEnabled ? asColorMode(deviceColorMode) : 'light');

/** Shared by all components, so that what they make of it can be shared too. */
const themeOfColors = weakMapMemoize(
  (colors: ThemeColors, linkColor: string): Theme => ({
    // A dark page takes what the design has for dark ones, also when the group chose it for the day.
    colorMode: isDark(colors.backgroundSkinColor) ? 'dark' : 'light',
    colors: { ...readableColors(colors), linkColor },
  }),
);

export function combineColorsWithColorMode({
  darkmodeEnabled,
  deviceColorMode,
  lightModeColors,
  darkModeColors,
  linkColor = '',
}: Inputs): Theme {
  const mode = chooseMode(darkmodeEnabled, deviceColorMode);
  return themeOfColors(mode === 'dark' ? darkModeColors : lightModeColors, linkColor);
}

function watchAppearance(onChange: () => void) {
  const subscription = Appearance.addChangeListener(onChange);
  return () => subscription.remove();
}

/**
 * Read anew at each drawing. The browser's own hook tells one screen after the other of a change,
 * and screens that differ would write their modes over each other without end.
 */
const useDeviceColorMode = () =>
  useSyncExternalStore(watchAppearance, () => Appearance.getColorScheme());

// Shared by all screens, so that the first one to see a change writes it and the others don't.
let lastColorMode: ColorMode | undefined;

/** Colours that a part of the screen has whatever group is open. */
export const FixedTheme = createContext<Theme | null>(null);

/** The group's colours for the device's colour mode. */
export function useTheme(): Theme {
  const dispatch = useStoreDispatch();
  const fixed = useContext(FixedTheme);
  const deviceColorMode = useDeviceColorMode();
  const { darkmodeEnabled, lightModeColors, darkModeColors, linkColor, colorMode } =
    useStoreSelector(groupConfigSelector);
  const mode = chooseMode(darkmodeEnabled, deviceColorMode);

  useEffect(() => {
    if (colorMode !== mode && lastColorMode !== mode) {
      dispatch({ type: UPDATE_COLOR_MODE, payload: mode });
    }
    lastColorMode = mode;
  }, [dispatch, colorMode, mode]);

  const colors = { lightModeColors, darkModeColors, linkColor };
  return fixed ?? combineColorsWithColorMode({ darkmodeEnabled, deviceColorMode, ...colors });
}

export const useLightModeColors = () =>
  useStoreSelector((state) => state.eventGroupConfig.lightModeColors);

const themeOf = createSelector(
  [groupConfigSelector, (_: RootState, respectColorMode: boolean) => respectColorMode],
  (config, respectColorMode) =>
    combineColorsWithColorMode({
      ...config,
      darkmodeEnabled: respectColorMode && config.darkmodeEnabled,
      deviceColorMode: Appearance.getColorScheme(),
    }),
);

/** The theme for code outside screens. */
export const getThemeSelector = (state: RootState, options = { respectColorMode: true }): Theme =>
  themeOf(state, options.respectColorMode);

/** The mode that the device and the group's settings ask for. */
export const getColorMode = ({ eventGroupConfig }: RootState) =>
  chooseMode(eventGroupConfig.darkmodeEnabled, Appearance.getColorScheme());
