/** How many items a selection screen lets the user choose. */
export enum SelectionType {
  single = 0,
  multiple = 1,
}
