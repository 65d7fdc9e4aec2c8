import { deviceNumberSeparators } from '@/platform/device';

/**
 * Reads a number as the device writes it. The point is read everywhere as well: the number
 * keyboards of many phones offer nothing else.
 */
export function toNumber(text: string | undefined): number | undefined {
  if (text === undefined) return undefined;
  const number = Number(text.replaceAll(deviceNumberSeparators().decimal, '.'));
  return Number.isFinite(number) ? number : NaN;
}

/** Writes a number as `toNumber` reads it: with all its digits, and nothing between them. */
export function toTypedText(number: number): string {
  return String(number).replace('.', deviceNumberSeparators().decimal);
}

export function isValidNumber(text: string | undefined): boolean {
  const number = toNumber(text);
  return number !== undefined && !Number.isNaN(number);
}
