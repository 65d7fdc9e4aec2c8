import { hasLengthAtMost } from '@/core/helpers/textChecks';
import type { FieldTexts } from './fieldTexts';

/** What was typed, as it was typed. */
export type FormTexts<Name extends string> = Readonly<Record<Name, string>>;

/** A text that a form asks for, and cannot do without. */
export interface FormField<Name extends string> {
  name: Name;
  texts: FieldTexts;
  maximumLength: number;
  accepts?(text: string, texts: FormTexts<Name>): boolean;
}

/** What is wrong with a text: nothing when it will do. */
export function fieldError<Name extends string>(
  { name, texts: { emptyError, invalidError }, maximumLength, accepts }: FormField<Name>,
  texts: FormTexts<Name>,
): string | undefined {
  const text = texts[name];
  if (text === '') return emptyError;
  const isValid = hasLengthAtMost(maximumLength, text) && (accepts?.(text, texts) ?? true);
  return isValid ? undefined : invalidError;
}
