import {
  AccessibilityButton,
  type AccessibilityButtonProps,
} from '@/components/buttons/AccessibilityButton';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { GREY_400, GREY_600 } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';

/** The outlined button. */
export function SecondaryAccessibilityButton(props: AccessibilityButtonProps) {
  const { colors, colorMode } = useTheme();
  const offColor = colorMode === 'dark' ? GREY_600 : GREY_400;
  const color = props.disabled ? offColor : colors.mainTitleColor;
  return (
    <AccessibilityButton
      {...props}
      color={color}
      edge={color}
      pressedColor={pressedBackground(colorMode)}
    />
  );
}
