/*
 * Shows the text field, the select and the range slider with values that can really be changed.
 * Since these inputs are controlled, small wrappers hold the value: Field and Choice take the
 * sample's value as the start and pass the other props through, PhonesChoice adds the opening and
 * closing of a sheet, and Hours keeps a pair of minutes. The samples then differ only in the props
 * they give.
 */
import { type ComponentProps, useState } from 'react';
import { Samples } from '@/app/gallery/Samples';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { ChoiceSheet } from '@/components/inputs/ChoiceSheet';
import { InputField, type InputFieldProps } from '@/components/inputs/InputField';
import { RangeSlider } from '@/components/inputs/RangeSlider';
import { Select } from '@/components/inputs/Select';
import { Text } from '@/components/text/Text';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { getHourOfDayFromMinutes } from '@/foundation/time/sessionTimes';

/**
 * Used both as a field's text and as a country, so the select has an overlong option too.
 */
const LONG =
  'I build conference apps, run a meet-up for people who like maps, and am looking for somebody to talk to about trains, timetables and the joy of arriving early';

const COUNTRIES = { AT: 'Austria', BT: 'Bhutan', CL: 'Chile', DK: 'Denmark', long: LONG };

/**
 * Label and value are the same text, and the keys of COUNTRIES are dropped. ChoiceSheet takes this
 * list, while Select gets the object itself.
 */
const countries = Object.values(COUNTRIES).map((value) => ({ label: value, value }));

/**
 * value is taken out of the props and used only as the start. The live value and its setter come
 * after the spread, so a sample can't override them and freeze the field.
 */
function Field({ value = '', ...props }: InputFieldProps) {
  const [text, setText] = useState(value);
  return <InputField {...props} value={text} onChangeText={setText} />;
}

/**
 * Partial lets a sample leave out what is supplied here: options, value and onSelected.
 */
function Choice({ value = '', ...props }: Partial<ComponentProps<typeof Select>>) {
  const [chosen, setChosen] = useState(value);
  return <Select {...props} options={COUNTRIES} value={chosen} onSelected={setChosen} />;
}

/** Browsers choose in a list of their own. */
function PhonesChoice() {
  const [isOpen, setIsOpen] = useState(false);
  // Stores the value of a choice, which equals its label, so the button can show it directly and
  // falls back to 'None' when the choice is empty.
  const [chosen, setChosen] = useState('Chile');
  return (
    <>
      <SecondaryAccessibilityButton text={chosen || 'None'} onPress={() => setIsOpen(true)} />
      <ChoiceSheet
        label="Country"
        value={chosen}
        choices={[{ label: 'Select', value: '' }, ...countries]}
        isOpen={isOpen}
        onChoose={setChosen}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

/**
 * Takes one argument on purpose. hours.map(hour) also passes an index, which is ignored here;
 * mapping with getHourOfDayFromMinutes directly would hand it that index as the format.
 */
const hour = (minutes: number) => getHourOfDayFromMinutes(minutes, 'hh:mm A');

/**
 * Counts in minutes of the day: 600 is 10:00 and 630 is 10:30, exactly one step of 30 apart. The
 * maximum, 1439, is 23 * 60 + 59, the last minute of the day.
 */
function Hours({ from, to }: { from: number; to: number }) {
  const { mainTextColor } = useTheme().colors;
  // The type is spelled out because [from, to] would be inferred as number[], which loses the
  // fixed length of two. The slider and the text below read this same pair, so they move together.
  const [hours, setHours] = useState<[number, number]>([from, to]);
  return (
    <>
      <RangeSlider
        value={hours}
        maximum={1439}
        step={30}
        width={300}
        labels={['From', 'Until']}
        describe={hour}
        onChange={setHours}
      />
      <Text style={[T71, { color: mainTextColor }]}>{hours.map(hour).join(' – ')}</Text>
    </>
  );
}

export function InputSamples() {
  return (
    <>
      <Samples
        width="card"
        title="InputField"
        samples={{
          empty: <Field placeholder="Email" />,
          filled: <Field placeholder="Email" value="anna@example.com" />,
          'with label and counter': (
            <Field label="First name" showCounter maxLength={40} value="Anna" />
          ),
          'with error': (
            <Field
              label="Email"
              value="anna"
              isError
              errorMessage="Please enter a valid email used for registration"
            />
          ),
          disabled: <Field label="Company" value="Tarvolo" isDisabled />,
          'long text': <Field label="Title" value={LONG} />,
          'several lines': (
            <Field label="About me" multiline showCounter maxLength={400} value={LONG} />
          ),
          'grows, then counts': (
            <Field
              multiline
              minHeight={42}
              showCounter
              maxLength={400}
              placeholder="Ask a question"
            />
          ),
          'counter below': (
            <Field placeholder="Message" hasBottomCounter maxLength={400} value="Hello there!" />
          ),
        }}
      />
      <Samples
        width="card"
        title="Select"
        samples={{
          empty: <Choice label="Country" placeholder="Where you live" />,
          chosen: <Choice value="Bhutan" />,
          'with error': <Choice label="Country" isError errorMessage="Field is required" />,
          'long text': <Choice value={LONG} />,
          'as phones open it': <PhonesChoice />,
        }}
      />
      <Samples
        title="RangeSlider"
        samples={{
          'a whole day': <Hours from={0} to={1439} />,
          'half an hour': <Hours from={600} to={630} />,
        }}
      />
    </>
  );
}
