/** The tab key, too, stays out of what is covered. */
export function covered(isCovered: boolean) {
  return { 'aria-hidden': isCovered, inert: isCovered };
}
