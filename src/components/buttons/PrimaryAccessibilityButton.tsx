import {
  AccessibilityButton,
  type AccessibilityButtonProps,
} from '@/components/buttons/AccessibilityButton';
import { GREY_400, GREY_500, GREY_600 } from '@/foundation/theme/colors';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

const off = {
  light: { color: GREY_500, fill: `${GREY_400}66`, edge: GREY_400 },
  dark: { color: GREY_500, fill: `${GREY_600}66`, edge: GREY_600 },
};

/** The filled button. */
export function PrimaryAccessibilityButton(props: AccessibilityButtonProps) {
  const { colors, colorMode } = useTheme();
  const { mainColor, buttonTextColor } = colors;
  const look = props.disabled
    ? off[colorMode || 'light']
    : { color: buttonTextColor, fill: mainColor };
  return (
    <AccessibilityButton {...props} {...look} pressedColor={derivePressedColor(mainColor, true)} />
  );
}
