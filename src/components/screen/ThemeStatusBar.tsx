/*
 * Chooses light or dark status bar content from the theme, unless the caller names a `barStyle`.
 * The style is applied both by the drawn `StatusBar` and by direct calls, made when the screen
 * gains the focus and when the app becomes active.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppState, StatusBar, type StatusBarProps } from 'react-native';
import { IS_IOS } from '@/foundation/constants';
import { getIsBackgroundDarkAndroid } from '@/foundation/theme/colorTools';
import type { Theme } from '@/foundation/theme/types';
import { useTheme } from '@/foundation/theme/useTheme';

export function barStyleFor({ colorMode, colors }: Theme) {
  const isDarkMode = colorMode === 'dark';
  // An iPhone's "default" follows the phone's own colour mode.
  if (IS_IOS) return isDarkMode ? 'light-content' : 'dark-content';
  // Here the background itself decides, so a dark theme with a light background still gets dark
  // content. The colour mode counts only if no background is set.
  const isDark = colors.backgroundSkinColor
    ? getIsBackgroundDarkAndroid(colors.backgroundSkinColor)
    : isDarkMode;
  return isDark ? 'light-content' : 'dark-content';
}

/** Sets its style again when its screen or the app comes back: others may have changed it. */
export function ThemeStatusBar(props: StatusBarProps) {
  const theme = useTheme();
  const barStyle = props.barStyle ?? barStyleFor(theme);

  // Runs again if `barStyle` changes while focused. Losing the focus removes the listener, so a
  // covered screen doesn't set its own style.
  useFocusEffect(
    useCallback(() => {
      const apply = () => StatusBar.setBarStyle(barStyle);
      apply();
      const subscription = AppState.addEventListener('change', (state) => {
        if (state === 'active') apply();
      });
      return () => subscription.remove();
    }, [barStyle]),
  );

  // `barStyle` comes after the spread, so an undefined one in `props` can't undo the choice above.
  return (
    <StatusBar backgroundColor={theme.colors.backgroundSkinColor} {...props} barStyle={barStyle} />
  );
}
