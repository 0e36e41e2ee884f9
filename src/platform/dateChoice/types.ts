import type { ComponentType } from 'react';

type InputProps<Value> = {
  /** What screen readers call it. */
  label: string;
  value: Value;
  /** Nothing is chosen yet: the value is only where to start. */
  isEmpty?: boolean;
  isDisabled?: boolean;
  isDark?: boolean;
  onChoose: (value: Value) => void;
};

/** Milliseconds. A chosen day keeps the time of day. */
export type DateInputProps = InputProps<number>;

/** On a clock of 24 hours: "09:30". Whose clock that is, is the caller's affair. */
export type TimeInputProps = InputProps<string>;

type DialogButton = { label: string; textColor?: string };
export type DialogButtons = { positiveButton: DialogButton; negativeButton: DialogButton };

/** How a device asks for a day or a time: each has one of these. */
type Choice<Props extends DateInputProps | TimeInputProps> = {
  /** Android. A dialog that is dismissed tells of nothing. */
  openDialog?: (
    value: Props['value'],
    onChoose: Props['onChoose'],
    buttons?: DialogButtons,
  ) => void;
  /** iPhones: wheels, for a sheet of the app's. They tell of every turn. */
  Wheels?: ComponentType<Props>;
  /** Browsers: their own control. Unseen, it lies over the field that shows the value. */
  Overlay?: ComponentType<Props>;
};

export type DateChoice = Choice<DateInputProps>;
export type TimeChoice = Choice<TimeInputProps>;
