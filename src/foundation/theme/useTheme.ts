import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { createContext, useContext, useEffect, useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';
import { UPDATE_COLOR_MODE } from '@/foundation/store/actionTypes';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import type { ColorMode, EventGroupConfig, Theme, ThemeColors } from '@/foundation/theme/types';

type Inputs = Pick<
  EventGroupConfig,
  'darkmodeEnabled' | 'lightModeColors' | 'darkModeColors' | 'linkColor'
> & { deviceColorMode: string | null | undefined };

const groupConfigSelector = (state: RootState) => state.eventGroupConfig;

/** The browser and some phones report "no preference" in words; only these two are modes. */
const asColorMode = (reported: string | null | undefined): ColorMode =>
  reported === 'light' || reported === 'dark' ? reported : '';

/** Shared by all components, so that what they make of it can be shared too. */
const themeOfColors = weakMapMemoize(
  (colorMode: ColorMode, colors: ThemeColors, linkColor: string): Theme => ({
    colorMode,
    colors: { ...colors, linkColor },
  }),
);

export function combineColorsWithColorMode({
  darkmodeEnabled,
  deviceColorMode,
  lightModeColors,
  darkModeColors,
  linkColor = '',
}: Inputs): Theme {
  const colorMode = darkmodeEnabled ? asColorMode(deviceColorMode) : 'light';
  return themeOfColors(
    colorMode,
    colorMode === 'dark' ? darkModeColors : lightModeColors,
    linkColor,
  );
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
  const theme = combineColorsWithColorMode({
    darkmodeEnabled,
    deviceColorMode,
    lightModeColors,
    darkModeColors,
    linkColor,
  });

  useEffect(() => {
    if (colorMode !== theme.colorMode && lastColorMode !== theme.colorMode) {
      dispatch({ type: UPDATE_COLOR_MODE, payload: theme.colorMode });
    }
    lastColorMode = theme.colorMode;
  }, [dispatch, colorMode, theme.colorMode]);

  return fixed ?? theme;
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
