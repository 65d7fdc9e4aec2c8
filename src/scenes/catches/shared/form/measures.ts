import { isValidNumber, toNumber } from '@/localization/typedNumbers';

/** An empty field says nothing, and is right. */
export function isMeasure(text: string | undefined): boolean {
  return !text?.trim() || isValidNumber(text);
}

export function measureOf(text: string | undefined): number | undefined {
  return text?.trim() ? toNumber(text) : undefined;
}
