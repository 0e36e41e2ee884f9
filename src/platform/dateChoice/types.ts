import type { ComponentType } from 'react';

export type DateInputProps = {
  /** What screen readers call it. */
  label: string;
  /** Milliseconds. A chosen day keeps the time of day. */
  value: number;
  /** No day is chosen yet: the value is only where to start. */
  isEmpty?: boolean;
  isDisabled?: boolean;
  isDark?: boolean;
  onChoose: (date: number) => void;
};

/** How a device asks for a day: each has one of these. */
export type DateChoice = {
  /** Android. A dialog that is dismissed tells of nothing. */
  openDialog?: (value: number, onChoose: (date: number) => void) => void;
  /** iPhones: wheels, for a sheet of the app's. They tell of every turn. */
  Wheels?: ComponentType<DateInputProps>;
  /** Browsers: their own control. Unseen, it lies over the field that shows the date. */
  Overlay?: ComponentType<DateInputProps>;
};
