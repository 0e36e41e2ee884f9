import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';
import type { DateChoice, DateInputProps } from './types';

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

export const dateChoice: DateChoice = Platform.OS === 'ios' ? { Wheels } : { openDialog };
