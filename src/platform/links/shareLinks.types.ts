export interface ShareLink {
  /** Identifies the shared thing to the link service; made anew for every share. */
  id: string;
  title: string | null;
  message: string | null;
  imageUrl: string | null;
  feature: string | null;
  /** Comes back, word for word, when somebody opens the link. */
  data: Record<string, string>;
}

/** The shared data together with what the link service adds to it. */
export type OpenedLink = Record<string, unknown>;

/** True in an opened link that somebody really followed. */
export const CLICKED_LINK_KEY = '+clicked_branch_link';

/** True in the copy of the first opened link that the link service keeps and hands out again. */
export const CACHED_LINK_KEY = '+rn_cached_initial_event';
