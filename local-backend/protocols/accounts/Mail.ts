/** A mail with the link to a new password. The backend sends none: it shows them on a page. */
export interface Mail {
  code: string;
  uid: string;
  email: string;
  /** Milliseconds. */
  sentAt: number;
}
