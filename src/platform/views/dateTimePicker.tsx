import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { InlineDateTimePickerProps, PickDateOptions } from './dateTimePicker.types';

/** Android's date dialog; null when the user turned back. */
export function pickDate({ value }: PickDateOptions): Promise<Date | null> {
  return askAndroid('date', value);
}

/** Android's time dialog, in 24 hours; null when the user turned back. */
export function pickTime({ value }: PickDateOptions): Promise<Date | null> {
  return askAndroid('time', value);
}

/** The calendar or the wheels that an iPhone shows within a form. */
export function InlineDateTimePicker({ mode, value, onChange }: InlineDateTimePickerProps) {
  return (
    <DateTimePicker
      mode={mode}
      display={mode === 'date' ? 'inline' : 'spinner'}
      value={value}
      locale="ro-RO"
      themeVariant="light"
      onValueChange={(_event, date) => onChange(date)}
    />
  );
}

function askAndroid(mode: 'date' | 'time', value: Date): Promise<Date | null> {
  return new Promise((resolve, reject) => {
    DateTimePickerAndroid.open({
      mode,
      value,
      is24Hour: true,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(null),
      onError: reject,
    });
  });
}
