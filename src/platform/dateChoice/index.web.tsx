import { type CSSProperties, useState } from 'react';
import type { DateChoice, DateInputProps } from './types';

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

function Overlay({ label, value, isEmpty, isDisabled, onChoose }: DateInputProps) {
  const [hasRing, setHasRing] = useState(false);
  return (
    <div style={{ ...place, outline: hasRing ? 'auto' : 'none' }}>
      <input
        type="date"
        aria-label={label}
        // With a day in it, the control would not tell of that day's choice.
        value={isEmpty ? '' : toDay(value)}
        disabled={isDisabled}
        onFocus={({ target }) => setHasRing(target.matches(':focus-visible'))}
        onBlur={() => setHasRing(false)}
        onClick={({ currentTarget }) => currentTarget.showPicker?.()}
        onChange={({ target }) => target.value && onChoose(onDay(value, target.value))}
        style={unseen}
      />
    </div>
  );
}

export const dateChoice: DateChoice = { Overlay };
