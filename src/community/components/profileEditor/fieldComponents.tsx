import type { ReactNode } from 'react';
import type { ProfileAttribute } from '@/api/records/profiles';
import type { ProfileFormField } from '@/community/types';
import { Checkbox } from '@/components/form/Checkbox';
import { DatePicker } from '@/components/form/DatePicker';
import { MultiSelect } from '@/components/form/MultiSelect';
import { MultiSelectChips } from '@/components/form/MultiSelectChips';
import { OptionCheckbox } from '@/components/form/OptionCheckbox';
import { OptionSelect } from '@/components/form/OptionSelect';
import { Select } from '@/components/form/Select';
import { TextArea } from '@/components/form/TextArea';
import { TextInput } from '@/components/form/TextInput';
import type { FormFieldProps } from '@/components/form/types';
import { editProfile } from '@/foundation/texts';
import type { ColorMode } from '@/foundation/theme/types';
import { toMilliseconds } from '@/foundation/time/timestamps';

type Value = ProfileAttribute['value'];

export type FieldProps = Omit<FormFieldProps<Value>, 'value' | 'ref'> & {
  field: ProfileFormField;
  value: Value;
  /** Of a text that somebody types. */
  focus: { onFocus: () => void; onBlur: () => void };
  colorMode: ColorMode;
};

// Stored values can be of another kind than their field, when an organiser has changed that.
const textOf = (value: Value) => (Array.isArray(value) ? value.join(', ') : String(value ?? ''));
const listOf = (value: Value) => (Array.isArray(value) ? value : []);

/** Nothing, where no date can be made of it. */
function dateOf(value: Value) {
  const time = toMilliseconds(/^-?\d+$/.test(textOf(value)) ? Number(value) : textOf(value));
  return Number.isNaN(time) ? undefined : time;
}

const typed = ({ field, value, focus, ...props }: FieldProps) => ({
  ...props,
  ...focus,
  value: textOf(value),
  maxLength: field.maxLength,
});

/** The choices are shown by their values. One with a key is stored by that. */
function Choice({ field: { values = [] }, value, onChange, ...props }: Omit<FieldProps, 'focus'>) {
  const stored = textOf(value);
  return (
    <Select
      {...props}
      placeholder={editProfile.selectCountry}
      options={values}
      value={values.find(({ key }) => key === stored)?.value ?? stored}
      onChange={(chosen) =>
        onChange?.(values.find((option) => option.value === chosen)?.key ?? chosen)
      }
    />
  );
}

/** By type, how a field is filled in. There is none for a type that is missing here. */
export const FIELD_TYPES_COMPONENTS: Record<string, (props: FieldProps) => ReactNode> = {
  bool: ({ value, focus: _, ...props }) => <Checkbox {...props} value={value === true} />,
  checkboxselect: ({ field, value, focus: _, ...props }) => (
    <MultiSelect {...props} value={listOf(value)} options={field.values} option={OptionSelect} />
  ),
  chips: ({ field, value, focus: _, ...props }) => (
    <MultiSelectChips {...props} value={listOf(value)} options={field.values ?? []} />
  ),
  checkbox: ({ field, value, focus: _, ...props }) => (
    <MultiSelect {...props} value={listOf(value)} options={field.values} option={OptionCheckbox} />
  ),
  date: ({ value, focus: _, ...props }) => <DatePicker {...props} value={dateOf(value)} />,
  list: ({ focus: _, ...props }) => <Choice {...props} />,
  text: (props) => <TextInput {...typed(props)} />,
  textarea: (props) => <TextArea {...typed(props)} />,
  number: (props) => <TextInput {...typed(props)} keyboardType="number-pad" />,
  url: (props) => <TextInput {...typed(props)} keyboardType="url" />,
};
