import { type CSSProperties, useState } from 'react';
import type { DateChoice, DateInputProps, TimeChoice, TimeInputProps } from './types';

/** Over the field. Of the control itself only the ring shows, while the keyboard is on it. */
const place: CSSProperties = { position: 'absolute', bottom: 0, width: '100%', borderRadius: 8 };
const unseen: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: 44,
  opacity: 0,
  fontSize: 16, // a smaller text makes phones zoom in
  cursor: 'pointer',
};

type Props = Omit<TimeInputProps, 'isDark'> & { type: 'date' | 'time' };

/** With a value in it, the control would not tell of that value's choice. */
function UnseenInput({ type, label, value, isEmpty, isDisabled, onChoose }: Props) {
  const [hasRing, setHasRing] = useState(false);
  return (
    <div style={{ ...place, outline: hasRing ? 'auto' : 'none' }}>
      <input
        type={type}
        aria-label={label}
        value={isEmpty ? '' : value}
        disabled={isDisabled}
        onFocus={({ target }) => setHasRing(target.matches(':focus-visible'))}
        onBlur={() => setHasRing(false)}
        onClick={({ currentTarget }) => currentTarget.showPicker?.()}
        onChange={({ target }) => target.value && onChoose(target.value)}
        style={unseen}
      />
    </div>
  );
}

/** As the control writes dates: the local day, "2024-03-07". */
function toDay(time: number) {
  const date = new Date(time);
  const fields = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return fields.map((field, index) => String(field).padStart(index ? 2 : 4, '0')).join('-');
}

function onDay(time: number, day: string) {
  const [year, month, date] = day.split('-').map(Number);
  return new Date(time).setFullYear(year, month - 1, date);
}

const DateOverlay = ({ value, onChoose, ...props }: DateInputProps) => (
  <UnseenInput
    {...props}
    type="date"
    value={toDay(value)}
    onChoose={(day) => onChoose(onDay(value, day))}
  />
);

const TimeOverlay = (props: TimeInputProps) => <UnseenInput {...props} type="time" />;

export const dateChoice: DateChoice = { Overlay: DateOverlay };
export const timeChoice: TimeChoice = { Overlay: TimeOverlay };
