export interface ShareLink {
  id: string;
  title: string | null;
  message: string | null;
  imageUrl: string | null;
  feature: string | null;
  /** What the app wants to find again when the link is opened. */
  data: Record<string, string>;
}
