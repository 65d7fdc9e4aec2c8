type Text = string | null | undefined;

// The rule that browsers apply to e-mail fields, with a domain of at least two parts.
const EMAIL =
  /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z0-9]([a-z0-9-]{0,61}[a-z0-9])?(\.[a-z0-9]([a-z0-9-]{0,61}[a-z0-9])?)+$/i;

export function hasLengthAtLeast(minimum: number, text: Text): boolean {
  return text != null && text.length >= minimum;
}

export function hasLengthAtMost(maximum: number, text: Text): boolean {
  return text != null && text.length <= maximum;
}

export function isValidEmail(text: Text): boolean {
  return text != null && EMAIL.test(text);
}

/** Ids from links and push messages become part of a path. */
export function isDocumentId(value: unknown): value is string {
  return typeof value === 'string' && value !== '' && !value.includes('/');
}
