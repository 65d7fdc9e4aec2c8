/** A title that leads to a choice, alone or above what was chosen. */
export class TitleRowModel {
  title?: string;
  /** The title names something chosen, and no longer asks for it. */
  isTitleHighlighted = false;
  showSearch = false;
  showDisclosure = false;
}
