/** For a view that stays as it is beneath others: until it is uncovered nobody finds it there. */
export function covered(isCovered: boolean): { 'aria-hidden': boolean } {
  return { 'aria-hidden': isCovered };
}
