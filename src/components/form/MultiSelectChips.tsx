import { View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { toggleValue } from '@/components/form/toggleValue';
import type { FormFieldProps, Option } from '@/components/form/types';
import { CHIP_TOUCH_AREA, Chip } from '@/components/tags/Chip';
import { Text } from '@/components/text/Text';
import { chosen } from '@/foundation/texts/spoken';
import { GREY_500 } from '@/foundation/theme/colors';
import { ChipsStyle, deriveTagsColors } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = Pick<
  FormFieldProps<string[]>,
  'value' | 'onChange' | 'label' | 'labelInset' | 'isDisabled' | 'customContainerStyle' | 'ref'
> & { options: Option[] };

/** Several choices, all in view as chips. */
export function MultiSelectChips({
  value = [],
  onChange,
  options,
  label,
  labelInset = 0,
  isDisabled = false,
  customContainerStyle,
  ref,
}: Props) {
  const { colors, colorMode } = useTheme();
  const shownColors = isDisabled
    ? { ...colors, mainTextColor: GREY_500, mainTitleColor: GREY_500 }
    : colors;

  function toggle(pressed: string) {
    const offered = value.filter((one) => options.some((option) => option.value === one));
    onChange?.(toggleValue(offered, pressed));
  }

  return (
    <View ref={ref} role="group" aria-label={label} style={customContainerStyle}>
      {label ? (
        <View style={[ChipsStyle.labelWrapper, { paddingRight: labelInset }]}>
          <Text style={[ChipsStyle.label, colorMode === 'dark' && { color: GREY_500 }]}>
            {label}
          </Text>
        </View>
      ) : null}
      <View style={ChipsStyle.optionsContainer}>
        {options.map((option) => {
          const isChosen = value.includes(option.value);
          return (
            <PressArea
              key={option.value}
              {...chosen(isChosen)}
              disabled={isDisabled}
              hitSlop={CHIP_TOUCH_AREA}
              onPress={() => toggle(option.value)}
              style={{ maxWidth: '100%' }}
            >
              <Chip label={option.value} {...deriveTagsColors(isChosen, shownColors, colorMode)} />
            </PressArea>
          );
        })}
      </View>
    </View>
  );
}
