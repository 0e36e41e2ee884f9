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
  onBlur: () => void;
  colorMode: ColorMode;
};

// Stored values can be of another kind than their field, when an organiser has changed that.
const textOf = (value: Value) => (Array.isArray(value) ? value.join(', ') : String(value ?? ''));
const listOf = (value: Value) => (Array.isArray(value) ? value : []);

/** Nothing, where no date can be made of it. */
function dateOf(value: Value) {
  const time = toMilliseconds(/^\d+$/.test(textOf(value)) ? Number(value) : textOf(value));
  return Number.isNaN(time) ? undefined : time;
}

const typed = (value: Value, { maxLength }: ProfileFormField) => ({
  value: textOf(value),
  maxLength,
});

/** The choices are shown by their values. One with a key is stored by that. */
function Choice({ field: { values = [] }, value, onChange, ...props }: Omit<FieldProps, 'onBlur'>) {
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
  bool: ({ value, onBlur: _, ...props }) => <Checkbox {...props} value={value === true} />,
  checkboxselect: ({ field, value, onBlur: _, ...props }) => (
    <MultiSelect {...props} value={listOf(value)} options={field.values} option={OptionSelect} />
  ),
  chips: ({ field, value, onBlur: _, ...props }) => (
    <MultiSelectChips {...props} value={listOf(value)} options={field.values ?? []} />
  ),
  checkbox: ({ field, value, onBlur: _, ...props }) => (
    <MultiSelect {...props} value={listOf(value)} options={field.values} option={OptionCheckbox} />
  ),
  date: ({ value, onBlur: _, ...props }) => <DatePicker {...props} value={dateOf(value)} />,
  list: ({ onBlur: _, ...props }) => <Choice {...props} />,
  text: ({ field, value, ...props }) => <TextInput {...props} {...typed(value, field)} />,
  textarea: ({ field, value, ...props }) => <TextArea {...props} value={textOf(value)} />,
  number: ({ field, value, ...props }) => (
    <TextInput {...props} {...typed(value, field)} keyboardType="number-pad" />
  ),
  url: ({ field, value, ...props }) => (
    <TextInput {...props} {...typed(value, field)} keyboardType="url" />
  ),
};
