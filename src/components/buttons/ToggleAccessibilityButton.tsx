/*
 * Turns on, off and disabled into the colours of an `AccessibilityButton`, small unless the caller
 * says otherwise.
 */
import {
  AccessibilityButton,
  type AccessibilityButtonProps,
} from '@/components/buttons/AccessibilityButton';
import { offColor } from '@/components/buttons/pressedBackground';
import { TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';
import { derivePressedColor, mixWithWhite } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = AccessibilityButtonProps & { isToggled: boolean };

/** Words that are on or off. */
export function ToggleAccessibilityButton({ isToggled, ...props }: Props) {
  const { colors, colorMode } = useTheme();
  // A button that is disabled because it is loading keeps its on or off colours and doesn't turn
  // grey.
  const isOff = props.disabled && !props.isLoading;
  const lineColor = isToggled ? TARVOMAIN_COLOR_CURRENT : colors.mainTitleColor;
  const fills = isToggled ? mixWithWhite(colors.mainColor, 0.8) : colors.backgroundCardsColor;
  // The pressed colour is derived from this result, so it follows the state as well.
  const fill = isOff ? offColor(colorMode) : fills;
  // `aria-pressed` comes after the spread, so `isToggled` decides it. A toggled button has no
  // edge, even when it is disabled.
  return (
    <AccessibilityButton
      isSmall
      {...props}
      aria-pressed={isToggled}
      color={isOff ? colors.backgroundCardsColor : lineColor}
      fill={fill}
      edge={isToggled ? undefined : isOff ? offColor(colorMode) : lineColor}
      pressedColor={derivePressedColor(fill, isToggled)}
    />
  );
}
