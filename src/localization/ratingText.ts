/** "4,5" where the device writes a comma. */
export function ratingText(rating: number): string {
  return rating.toLocaleString(undefined, { minimumFractionDigits: 1, maximumFractionDigits: 1 });
}
