export interface NumberSeparators {
  decimal: string;
  grouping: string;
}
