import {
  AccessibilityButton,
  type AccessibilityButtonProps,
} from '@/components/buttons/AccessibilityButton';
import { chosen } from '@/foundation/texts/spoken';
import { GREY_400, TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';
import { derivePressedColor, mixWithWhite } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = AccessibilityButtonProps & { isToggled: boolean };

/** Words that are on or off. */
export function ToggleAccessibilityButton({ isToggled, ...props }: Props) {
  const { colors } = useTheme();
  const isOff = props.disabled && !props.isLoading;
  const lineColor = isToggled ? TARVOMAIN_COLOR_CURRENT : colors.mainTitleColor;
  const fills = isToggled ? mixWithWhite(colors.mainColor, 0.8) : colors.backgroundCardsColor;
  const fill = isOff ? GREY_400 : fills;
  return (
    <AccessibilityButton
      isSmall
      {...chosen(isToggled)}
      {...props}
      color={isOff ? colors.backgroundCardsColor : lineColor}
      paint={(pressed) => ({
        backgroundColor: pressed ? derivePressedColor(fill, isToggled) : fill,
        borderWidth: isToggled ? 0 : 1,
        borderColor: isOff ? GREY_400 : lineColor,
      })}
    />
  );
}
