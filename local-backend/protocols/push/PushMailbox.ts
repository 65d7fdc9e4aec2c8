import type { PushMessage } from '../../backend';

/** What was sent to a token while no page was open for it. */
export interface PushMailbox {
  waiting: PushMessage[];
}
