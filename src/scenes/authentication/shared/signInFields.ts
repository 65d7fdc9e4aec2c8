import { ApplicationLimits } from '@/core/ApplicationLimits';
import { hasLengthAtLeast, isValidEmail } from '@/core/helpers/textChecks';
import type { FieldTexts } from '@/scenes/shared/form/fieldTexts';
import type { FormField } from '@/scenes/shared/form/FormField';

const { User: limits } = ApplicationLimits.CharacterCount;

export interface SignInField<Name extends string> extends FormField<Name> {
  isPassword?: boolean;
  keyboardType?: 'email-address';
  autoCapitalize?: 'words';
  /** Of the last field; the others lead to the next one. */
  returnKeyType?: 'send';
}

export function emailField(texts: FieldTexts): SignInField<'email'> {
  return {
    name: 'email',
    texts,
    maximumLength: limits.email,
    keyboardType: 'email-address',
    accepts: isValidEmail,
  };
}

export function passwordField(texts: FieldTexts): SignInField<'password'> {
  return {
    name: 'password',
    texts,
    maximumLength: limits.maximumPassword,
    isPassword: true,
    accepts: (text) => hasLengthAtLeast(limits.minimumPassword, text),
  };
}
