import {
  AccessibilityButton,
  type AccessibilityButtonProps,
} from '@/components/buttons/AccessibilityButton';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { GREY_400 } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';

/** The outlined button. */
export function SecondaryAccessibilityButton(props: AccessibilityButtonProps) {
  const { colors, colorMode } = useTheme();
  const color = props.disabled ? GREY_400 : colors.mainTitleColor;
  return (
    <AccessibilityButton
      {...props}
      color={color}
      paint={(pressed) => ({
        borderWidth: 1,
        borderColor: color,
        backgroundColor: pressed ? pressedBackground(colorMode) : undefined,
      })}
    />
  );
}
