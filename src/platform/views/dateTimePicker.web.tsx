import { DateDialog } from '../web/DateDialog';
import { showDialog } from '../web/showDialog';
import words from '../texts.json';
import { TimeDialog } from '../web/TimeDialog';
import type { InlineDateTimePickerProps, PickDateOptions } from './dateTimePicker.types';

/** Null when the user turned back. */
export function pickDate({ value }: PickDateOptions): Promise<Date | null> {
  return showDialog<Date>(words.dateTitle, (answer) => (
    <DateDialog value={value} onAnswer={answer} />
  ));
}

/** Null when the user turned back. */
export function pickTime({ value }: PickDateOptions): Promise<Date | null> {
  return showDialog<Date>(words.timeTitle, (answer) => (
    <TimeDialog value={value} onAnswer={answer} />
  ));
}

/** Only iPhones choose within the form. */
export function InlineDateTimePicker(_props: InlineDateTimePickerProps) {
  return null;
}
