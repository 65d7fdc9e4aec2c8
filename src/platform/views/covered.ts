/**
 * For a view that stays as it is beneath others: until it is uncovered nobody finds it there. Phones
 * leave out views that only hold others: this one would come and go, and take all that it holds apart.
 */
export function covered(isCovered: boolean) {
  return { 'aria-hidden': isCovered, collapsable: false };
}
