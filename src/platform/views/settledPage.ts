/** The page that a pager shows when it has come to rest: the nearest whole one, within the range. */
export function settledPage(offset: number, pageWidth: number, pageCount: number): number {
  const page = Math.round(offset / pageWidth);
  return Math.min(Math.max(page, 0), Math.max(pageCount - 1, 0));
}
