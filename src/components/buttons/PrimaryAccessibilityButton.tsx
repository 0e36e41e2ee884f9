import {
  AccessibilityButton,
  type AccessibilityButtonProps,
} from '@/components/buttons/AccessibilityButton';
import { GREY_400, GREY_500 } from '@/foundation/theme/colors';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

const OFF = { borderWidth: 1, borderColor: GREY_400, backgroundColor: `${GREY_400}66` };

/** The filled button. */
export function PrimaryAccessibilityButton(props: AccessibilityButtonProps) {
  const { mainColor, buttonTextColor } = useTheme().colors;
  return (
    <AccessibilityButton
      {...props}
      color={props.disabled ? GREY_500 : buttonTextColor}
      paint={(pressed) =>
        props.disabled
          ? OFF
          : { backgroundColor: pressed ? derivePressedColor(mainColor, true) : mainColor }
      }
    />
  );
}
