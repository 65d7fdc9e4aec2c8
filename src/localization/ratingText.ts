import { formatNumber } from './formatNumber';

/** "4,5" where the device writes a comma. */
export function ratingText(rating: number): string {
  return formatNumber(rating, 1);
}
