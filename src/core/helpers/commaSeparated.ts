/** Those texts that are there, as one that screen readers read with pauses. */
export function commaSeparated(...texts: (string | undefined)[]): string {
  return texts.filter(Boolean).join(', ');
}
