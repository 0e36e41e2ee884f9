/*
 * Shows the form fields grouped by what they collect: text, one choice or several. Form fields
 * here are controlled, so a sample that should react is wrapped in Kept, which holds the value and
 * hands it to a render function together with its setter. Samples of errors and of disabled or
 * loading fields are mostly drawn without Kept and stay as they are.
 */
import { type ReactNode, useState } from 'react';
import { Samples } from '@/app/gallery/Samples';
import { Checkbox } from '@/components/form/Checkbox';
import { DatePicker } from '@/components/form/DatePicker';
import { MultiSelect } from '@/components/form/MultiSelect';
import { MultiSelectChips } from '@/components/form/MultiSelectChips';
import { OptionCheckbox } from '@/components/form/OptionCheckbox';
import { OptionSelect } from '@/components/form/OptionSelect';
import { Select } from '@/components/form/Select';
import { TextArea } from '@/components/form/TextArea';
import { TextInput } from '@/components/form/TextInput';

/**
 * Serves as a text, as a label and as one of the options, which shows the fields with an overlong
 * entry both in the list and as the chosen value.
 */
const LONG = 'I would rather not say before I have seen the whole programme of all three days';
/**
 * Each text becomes an object with only a value, so 'Maps' turns into { value: 'Maps' }. A start
 * value in the samples has to match one of these texts exactly to count as chosen.
 */
const options = ['Maps', 'Night trains', 'Typography', 'Ferries', LONG].map((value) => ({ value }));

/**
 * The pair that a field needs to be controlled. The names match the props of the fields, which is
 * why the samples can spread it straight into them.
 */
type Field<Value> = { value: Value; onChange: (value: Value) => void };

/** Keeps the value of one field. */
function Kept<Value>({ start, field }: { start: Value; field: (kept: Field<Value>) => ReactNode }) {
  // start counts at the first render only; later changes to it don't reach the field. The setter
  // goes out under the name onChange and stores whatever value the field reports.
  const [value, onChange] = useState(start);
  // Called as a plain function and not drawn as a component. The samples pass a new arrow function
  // at each render, and as a component type that would remount the field and lose its focus.
  return field({ value, onChange });
}

/**
 * Spread as a whole, so that the flag and its message always come together.
 */
const error = { isError: true, errorMessage: 'This field is required' };

/**
 * Two samples name the type of Kept themselves: from undefined or an empty array alone, TypeScript
 * would infer too narrow a type for the date or the list of strings to be stored later.
 */
export function FormSamples() {
  return (
    <>
      <Samples
        width="card"
        title="Text"
        samples={{
          TextInput: (
            <Kept
              start="Longwave"
              field={(kept) => <TextInput label="Company" placeholder="Where you work" {...kept} />}
            />
          ),
          'TextInput, error': <TextInput label="Website" value="acme" {...error} />,
          'TextInput, disabled': <TextInput label="Ticket" value="1002003007" isDisabled />,
          TextArea: <Kept start={LONG} field={(kept) => <TextArea label="About me" {...kept} />} />,
        }}
      />
      <Samples
        width="card"
        title="One choice"
        samples={{
          Checkbox: (
            <Kept start={true} field={(kept) => <Checkbox label="I come by train" {...kept} />} />
          ),
          'Checkbox, long text': (
            <Kept start={false} field={(kept) => <Checkbox label={LONG} {...kept} />} />
          ),
          'Checkbox, disabled': <Checkbox label="I come by train" isDisabled />,
          'Checkbox, loading': <Checkbox label="I come by train" isLoading />,
          Select: (
            <Kept
              start=""
              field={(kept) => (
                <Select label="Interest" placeholder="Choose one" options={options} {...kept} />
              )}
            />
          ),
          'Select, long text': (
            <Kept
              start={LONG}
              field={(kept) => <Select label="Interest" options={options} {...kept} />}
            />
          ),
          'Select, error': <Select label="Interest" options={options} {...error} />,
          DatePicker: (
            <Kept<number | undefined>
              start={undefined}
              field={(kept) => <DatePicker label="Arrival" placeholder="MM/DD/YYYY" {...kept} />}
            />
          ),
          'DatePicker, disabled': <DatePicker label="Arrival" value="2024-03-07" isDisabled />,
        }}
      />
      <Samples
        width="card"
        title="Several choices"
        samples={{
          'MultiSelect of OptionSelect': (
            <Kept
              start={['Maps', 'Ferries', LONG]}
              field={(kept) => (
                <MultiSelect label="Interests" options={options} option={OptionSelect} {...kept} />
              )}
            />
          ),
          'MultiSelect of OptionCheckbox': (
            <Kept<string[]>
              start={[]}
              field={(kept) => (
                <MultiSelect label="Days" options={options} option={OptionCheckbox} {...kept} />
              )}
            />
          ),
          MultiSelectChips: (
            <Kept
              start={['Maps']}
              field={(kept) => <MultiSelectChips label="Interests" options={options} {...kept} />}
            />
          ),
          'MultiSelectChips, disabled': (
            <MultiSelectChips value={['Maps']} options={options} isDisabled />
          ),
        }}
      />
    </>
  );
}
