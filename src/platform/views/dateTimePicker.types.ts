export interface PickDateOptions {
  value: Date;
}

export interface InlineDateTimePickerProps {
  mode: 'date' | 'time';
  value: Date;
  onChange: (date: Date) => void;
}
