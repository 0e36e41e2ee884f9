/*
 * Puts a `ValueField`, which shows the chosen text, inside a `ChoicePicker`, which offers the
 * options. It keeps no choice of its own: the caller gets the text in `onSelected` and gives it
 * back as `value`.
 */
import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ValueField, type ValueFieldProps } from '@/components/form/ValueField';
import { ChoicePicker } from '@/components/inputs/ChoicePicker';
import { general } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * Props that start with `icon` are left out, as the arrow is fixed here.
 */
type Props = Omit<ValueFieldProps, 'value' | 'isDisabled' | `icon${string}` | 'customIcon'> & {
  /** The texts to choose from, in the order of their keys. */
  options: Record<string, string>;
  value?: string;
  /**
   * Gets the text, such as `Bhutan`, not its key `BT`.
   */
  onSelected?: (option: string) => void;
  customContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
};

/** A field for one of several texts. */
export function Select({
  options,
  value = '',
  onSelected,
  customContainerStyle,
  ref,
  ...field
}: Props) {
  const { mainTextColor } = useTheme().colors;
  return (
    <View ref={ref} style={customContainerStyle}>
      <ChoicePicker
        label={field.label || field.placeholder || general.select}
        value={value}
        options={Object.values(options)}
        onChoose={(option) => onSelected?.(option)}
      >
        <ValueField
          {...field}
          value={value}
          icon="arrow-drop-down-line-vesk"
          iconColor={mainTextColor}
        />
      </ChoicePicker>
    </View>
  );
}
