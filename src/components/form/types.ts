import type { ComponentType, Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

/** One of the values that a profile field allows. It is its own label. */
export type Option = { value: string };

/** What all fields of the profile forms have in common. */
export type FormFieldProps<Value> = {
  value?: Value;
  /** Every change, as the whole new value. */
  onChange?: (value: Value) => void;
  label?: string;
  /** Points that the label leaves free at its end, for something that lies there. */
  labelInset?: number;
  placeholder?: string;
  isDisabled?: boolean;
  isError?: boolean;
  errorMessage?: string;
  textColor?: string;
  borderColor?: string;
  /** Of the box alone. */
  inputStyle?: StyleProp<ViewStyle>;
  customContainerStyle?: StyleProp<ViewStyle>;
  /** The whole field, to scroll to it. */
  ref?: Ref<View>;
};

/** One row of the list that a `MultiSelect` opens. */
export type OptionRowProps = Option & {
  selected: string[];
  onSelect: (value: string) => void;
  textColor?: string;
};

export type OptionRow = ComponentType<OptionRowProps>;
