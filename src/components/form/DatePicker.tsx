import { useState } from 'react';
import { View } from 'react-native';
import { DisabledInput } from '@/components/form/DisabledInput';
import { IOSModalWrapper } from '@/components/form/IOSModalWrapper';
import type { FormFieldProps } from '@/components/form/types';
import { ValueField } from '@/components/form/ValueField';
import { general } from '@/foundation/texts';
import type { ColorMode } from '@/foundation/theme/types';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';
import { formatDate } from '@/foundation/time/formatDate';
import { type TimeValue, toMilliseconds } from '@/foundation/time/timestamps';
import { dateChoice } from '@/platform/dateChoice';

type Props = Omit<FormFieldProps<number>, 'value'> & {
  value?: TimeValue;
  colorMode?: ColorMode;
};

const { openDialog, Wheels, Overlay } = dateChoice;

/**
 * At 10:45 in UTC it is the same day from Hawaii to New Zealand, so people who travel find the day
 * that they chose. Where it isn't, as in the years that a browser tells of while somebody types
 * "2024", the day on this device counts.
 */
function dayOf(time: number) {
  const chosen = new Date(time);
  const day = new Date(time);
  day.setUTCFullYear(chosen.getFullYear(), chosen.getMonth(), chosen.getDate());
  day.setUTCHours(10, 45, 0, 0);
  return day.getDate() === chosen.getDate() ? day.getTime() : time;
}

/** One day. It is told in milliseconds. */
export function DatePicker({
  value,
  onChange = () => {},
  isDisabled = false,
  colorMode,
  customContainerStyle,
  ref,
  ...field
}: Props) {
  const [pending, setPending] = useState<number>();
  const choose = (time: number) => onChange(dayOf(time));
  const start = value ? toMilliseconds(value) : Date.now();
  const label = field.label || field.placeholder || general.select;
  const shown = {
    ...field,
    isDisabled,
    icon: 'calendar-line-vesk',
    value: value ? formatDate(value, 'MM/DD/YYYY', getDeviceTimeZone()) : '',
  } as const;

  function select() {
    if (pending) choose(pending);
    setPending(undefined);
  }

  return (
    <View ref={ref} style={customContainerStyle}>
      {Overlay ? (
        <>
          <View aria-hidden>
            <ValueField {...shown} />
          </View>
          <Overlay
            label={label}
            value={start}
            isEmpty={!value}
            isDisabled={isDisabled}
            onChoose={choose}
          />
        </>
      ) : (
        <DisabledInput
          {...shown}
          onChange={() => (openDialog ? openDialog(start, choose) : setPending(start))}
        />
      )}
      {Wheels ? (
        <IOSModalWrapper
          visible={pending !== undefined}
          onSelect={select}
          closeModal={() => setPending(undefined)}
        >
          <Wheels
            label={label}
            value={pending ?? start}
            isDark={colorMode === 'dark'}
            onChoose={setPending}
          />
        </IOSModalWrapper>
      ) : null}
    </View>
  );
}
