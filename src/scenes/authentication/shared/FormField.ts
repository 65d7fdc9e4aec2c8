import { ApplicationLimits } from '@/core/ApplicationLimits';
import { hasLengthAtLeast, hasLengthAtMost, isValidEmail } from '@/core/helpers/textChecks';
import type { FieldTexts } from './fieldTexts';

const { User: limits } = ApplicationLimits.CharacterCount;

/** What was typed, as it was typed. */
export type FormTexts<Name extends string> = Readonly<Record<Name, string>>;

/** A text that a form asks for, and cannot do without. */
export interface FormField<Name extends string> {
  name: Name;
  texts: FieldTexts;
  maximumLength: number;
  isPassword?: boolean;
  keyboardType?: 'email-address';
  autoCapitalize?: 'words';
  /** Of the last field; the others lead to the next one. */
  returnKeyType?: 'send';
  accepts?(text: string, texts: FormTexts<Name>): boolean;
}

export function emailField(texts: FieldTexts): FormField<'email'> {
  return {
    name: 'email',
    texts,
    maximumLength: limits.email,
    keyboardType: 'email-address',
    accepts: isValidEmail,
  };
}

export function passwordField(texts: FieldTexts): FormField<'password'> {
  return {
    name: 'password',
    texts,
    maximumLength: limits.maximumPassword,
    isPassword: true,
    accepts: (text) => hasLengthAtLeast(limits.minimumPassword, text),
  };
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
