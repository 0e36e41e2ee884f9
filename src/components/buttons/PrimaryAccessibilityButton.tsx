/*
 * Picks the colours of the filled button, for on and for disabled, and leaves the drawing to
 * `AccessibilityButton`.
 */
import {
  AccessibilityButton,
  type AccessibilityButtonProps,
} from '@/components/buttons/AccessibilityButton';
import { offColor } from '@/components/buttons/pressedBackground';
import { GREY_400 } from '@/foundation/theme/colors';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

/** The filled button. */
export function PrimaryAccessibilityButton(props: AccessibilityButtonProps) {
  const { colors, colorMode } = useTheme();
  const { mainColor, buttonTextColor } = colors;
  const off = offColor(colorMode);
  // The appended 66 is the alpha part of a hex colour: 102 of 255, or 0.4. It works only while
  // `offColor` gives six hex digits. The edge keeps the full colour.
  const look = props.disabled
    ? { color: GREY_400, fill: `${off}66`, edge: off }
    : { color: buttonTextColor, fill: mainColor };
  return (
    <AccessibilityButton {...props} {...look} pressedColor={derivePressedColor(mainColor, true)} />
  );
}
