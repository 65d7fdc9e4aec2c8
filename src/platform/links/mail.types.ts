export interface Mail {
  recipient: string;
  /** Plain text: whatever encoding an address needs is done here. */
  subject: string;
  /** Of the choice among mail apps, where there is one. */
  cancelLabel: string;
}
