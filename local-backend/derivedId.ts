import { createHash } from 'node:crypto';

/** An id that is always the same for the same texts, in the form of the app's own ids. */
export function derivedId(...texts: string[]): string {
  const hex = createHash('sha256').update(texts.join('\n')).digest('hex');
  const version = `4${hex.slice(13, 16)}`;
  const variant = `a${hex.slice(17, 20)}`;
  return [hex.slice(0, 8), hex.slice(8, 12), version, variant, hex.slice(20, 32)].join('-');
}
