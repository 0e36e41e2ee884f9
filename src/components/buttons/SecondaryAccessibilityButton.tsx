/*
 * Draws the outlined button by giving words and edge one colour and passing no fill.
 */
import {
  AccessibilityButton,
  type AccessibilityButtonProps,
} from '@/components/buttons/AccessibilityButton';
import { offColor, pressedBackground } from '@/components/buttons/pressedBackground';
import { useTheme } from '@/foundation/theme/useTheme';

/** The outlined button. */
export function SecondaryAccessibilityButton(props: AccessibilityButtonProps) {
  const { colors, colorMode } = useTheme();
  // Looks at `disabled` alone, so a button that is disabled while it loads has its spinner in the
  // off colour too.
  const color = props.disabled ? offColor(colorMode) : colors.mainTitleColor;
  return (
    <AccessibilityButton
      {...props}
      color={color}
      edge={color}
      pressedColor={pressedBackground(colorMode)}
    />
  );
}
