/*
 * Asks for a day or a time with the system's picker: wheels for the app's sheet on iPhones, a
 * dialog otherwise. Days pass through as milliseconds. Times are texts, which `toDate` makes into
 * a date for the picker and `toTime` makes into a text again. Both use the device's local time, so
 * "09:30" comes back as "09:30".
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';
import type {
  DateChoice,
  DateInputProps,
  DialogButtons,
  TimeChoice,
  TimeInputProps,
} from './types';

const Wheels = ({ label, value, isDark, onChoose }: DateInputProps) => (
  <DateTimePicker
    aria-label={label}
    mode="date"
    display="spinner"
    themeVariant={isDark ? 'dark' : 'light'}
    value={new Date(value)}
    onValueChange={(_, date) => onChoose(date.getTime())}
  />
);

function openDialog(value: number, onChoose: (date: number) => void) {
  DateTimePickerAndroid.open({
    mode: 'date',
    value: new Date(value),
    onValueChange: (_, date) => onChoose(date.getTime()),
  });
}

/**
 * Only the member that fits the system is there, so callers can tell by its presence which way to
 * ask.
 */
export const dateChoice: DateChoice = Platform.OS === 'ios' ? { Wheels } : { openDialog };

/** On a day on which no clock jumps. */
function toDate(time: string) {
  const [hours, minutes] = time.split(':').map(Number);
  return new Date(2001, 0, 15, hours, minutes);
}

/**
 * Drops the day that `toDate` made up and fills each part to two digits: 9 hours and 5 minutes
 * give "09:05".
 */
const toTime = (date: Date) =>
  [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');

const TimeWheels = ({ label, value, isDark, onChoose }: TimeInputProps) => (
  <DateTimePicker
    aria-label={label}
    mode="time"
    display="spinner"
    themeVariant={isDark ? 'dark' : 'light'}
    value={toDate(value)}
    onValueChange={(_, date) => onChoose(toTime(date))}
  />
);

/**
 * Without `buttons` nothing is spread into the options, and the dialog keeps the system's own
 * buttons.
 */
function openTimeDialog(value: string, onChoose: (time: string) => void, buttons?: DialogButtons) {
  DateTimePickerAndroid.open({
    mode: 'time',
    display: 'spinner',
    value: toDate(value),
    ...buttons,
    onValueChange: (_, date) => onChoose(toTime(date)),
  });
}

export const timeChoice: TimeChoice =
  Platform.OS === 'ios' ? { Wheels: TimeWheels } : { openDialog: openTimeDialog };
