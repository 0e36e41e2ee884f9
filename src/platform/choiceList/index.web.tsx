import type { CSSProperties } from 'react';
import type { ChoiceListComponent } from './types';

/** Clear, but for the ring while the keyboard is on it. 16px keep phones from zooming in. */
const clear: CSSProperties = {
  position: 'absolute',
  bottom: 0,
  width: '100%',
  height: 44,
  border: 0,
  borderRadius: 8,
  appearance: 'none',
  background: 'none',
  color: 'transparent',
  fontSize: 16,
  cursor: 'pointer',
};

export const ChoiceList: ChoiceListComponent = ({
  label,
  value,
  choices,
  isDisabled,
  onChoose,
}) => (
  <select
    aria-label={label}
    value={value}
    disabled={isDisabled}
    onChange={({ target }) => onChoose(target.value)}
    style={clear}
  >
    {choices.map((choice) => (
      <option
        key={choice.value}
        value={choice.value}
        style={{ color: choice.value ? 'CanvasText' : 'GrayText' }}
      >
        {choice.label}
      </option>
    ))}
  </select>
);
