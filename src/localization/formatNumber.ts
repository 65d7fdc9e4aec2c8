/** "4,50" with two digits, where the device writes a comma. */
export function formatNumber(number: number, fractionDigits: number): string {
  return number.toLocaleString(undefined, {
    minimumFractionDigits: fractionDigits,
    maximumFractionDigits: fractionDigits,
  });
}
