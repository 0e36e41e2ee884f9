import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea, type PressAreaProps } from '@/components/buttons/PressArea';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import {
  BUTTON_BORDER_RADIUS,
  BUTTON_ICON_HORIZONTAL_MARGIN,
  BUTTON_SMALL_HEIGHT,
  BUTTON_TOUCH_AREA_CURRENT,
  ICON_SMALL_SIZE_CURRENT,
  PRIMARY_BOTTOM_HEIGHT,
  SECONDARY_ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { T60_INTER, T70 } from '@/foundation/theme/textStyles';

export type AccessibilityButtonProps = Omit<PressAreaProps, 'style' | 'children'> & {
  text?: string;
  icon?: GlyphName;
  iconProps?: { size?: number; color?: string };
  textProps?: object;
  textStyle?: StyleProp<TextStyle>;
  isSmall?: boolean;
  /** Shows a spinner alone. The button can still be pressed. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

type Props = AccessibilityButtonProps & {
  color: string;
  paint: (pressed: boolean) => StyleProp<ViewStyle>;
};

/** What the filled and the outlined button have in common. */
export function AccessibilityButton({
  color,
  paint,
  text,
  icon,
  iconProps,
  textProps,
  textStyle,
  isSmall = false,
  isLoading = false,
  style,
  ...pressable
}: Props) {
  const size = isSmall ? ICON_SMALL_SIZE_CURRENT : SECONDARY_ICON_SIZE_CURRENT;
  const height = isSmall ? BUTTON_SMALL_HEIGHT : PRIMARY_BOTTOM_HEIGHT;

  return (
    <PressArea
      aria-label={text}
      aria-busy={isLoading}
      hitSlop={BUTTON_TOUCH_AREA_CURRENT}
      {...pressable}
      style={({ pressed }) => [styles.button, { height }, paint(pressed), style]}
    >
      {isLoading ? (
        <Spinner loaderSize={{ width: size, height: size }} color={color} />
      ) : (
        <>
          {icon ? <CustomIcon name={icon} size={size} color={color} {...iconProps} /> : null}
          {text ? (
            <Text
              numberOfLines={1}
              style={[isSmall ? T70 : T60_INTER, styles.text, { color }, textStyle]}
              {...textProps}
            >
              {text}
            </Text>
          ) : null}
        </>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    ...BUTTON_BORDER_RADIUS,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: BUTTON_ICON_HORIZONTAL_MARGIN,
    maxWidth: '100%',
    maxHeight: PRIMARY_BOTTOM_HEIGHT,
    paddingHorizontal: 16,
    overflow: 'visible', // the touch area reaches beyond
  },
  text: { flexShrink: 1 },
});
