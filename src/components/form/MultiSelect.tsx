import { useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { DisabledInput } from '@/components/form/DisabledInput';
import { toggleValue } from '@/components/form/toggleValue';
import type { FormFieldProps, Option, OptionRow } from '@/components/form/types';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Chip } from '@/components/tags/Chip';
import { general } from '@/foundation/texts';
import { GREY_500 } from '@/foundation/theme/colors';
import { SMOOTH } from '@/foundation/theme/motion';
import { SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = FormFieldProps<string[]> & {
  options?: Option[];
  /** Draws one row of the list. */
  option: OptionRow;
};

/** Several choices, from a list that opens under the field. */
export function MultiSelect({
  value = [],
  onChange,
  options,
  option: Row,
  placeholder = general.select,
  textColor,
  isDisabled = false,
  customContainerStyle,
  ref,
  ...field
}: Props) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const turn = useRef(new Animated.Value(0)).current;
  const color = textColor ?? colors.mainTextColor;

  const flip = () =>
    Animated.timing(turn, { toValue: isOpen ? 0 : 1, duration: 300, ...SMOOTH }).start(
      ({ finished }) => finished && setIsOpen(!isOpen),
    );
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return (
    <View ref={ref} style={customContainerStyle}>
      <DisabledInput
        {...field}
        value={isOpen ? null : value.map((one) => <Chip key={one} label={one} textColor={color} />)}
        placeholder={placeholder}
        textColor={textColor}
        customIcon={
          <Animated.View style={{ transform: [{ rotate }] }}>
            <CustomIcon
              name="arrow-down-s-line"
              size={SECONDARY_ICON_SIZE_CURRENT}
              color={GREY_500}
            />
          </Animated.View>
        }
        isExpanded={isOpen}
        isDisabled={isDisabled}
        onChange={flip}
      />
      {isOpen
        ? options?.map((one) => (
            <Row
              key={one.value}
              {...one}
              selected={value}
              textColor={color}
              onSelect={(picked) => !isDisabled && onChange?.(toggleValue(value, picked))}
            />
          ))
        : null}
    </View>
  );
}
