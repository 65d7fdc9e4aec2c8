export interface PushMessage {
  title: string | null;
  body: string | null;
  /** Null when the message carries no data at all. */
  data: Record<string, string> | null;
}
