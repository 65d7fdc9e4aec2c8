/*
 * Hands out push tokens and brings messages to the pages connected under them. Each token has a
 * mailbox in the database, which marks it as valid and holds what came while no page was open.
 * Open sockets are kept in memory alone, so after a restart the pages have to connect again.
 */
import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import type { PushChannel, PushMessage } from '../../backend';
import type { Database } from '../../database/Database';

const MAXIMUM_WAITING = 50;
/** Tells a page that its token is not, or no longer, valid. */
const UNKNOWN_TOKEN = 4404;

/** Brings push messages to the open pages; what comes for a closed one waits. */
export class PushPost implements PushChannel {
  private readonly pages = new Map<string, Set<WebSocket>>();

  constructor(private readonly database: Database) {}

  register(): string {
    const token = randomUUID();
    this.database.write([['pushMailboxes', token, { waiting: [] }]]);
    return token;
  }

  remove(token: string): void {
    // The mailbox goes first, so a page that connects again at once is turned away.
    this.database.write([['pushMailboxes', token, null]]);
    for (const page of this.pages.get(token) ?? []) page.close(UNKNOWN_TOKEN);
  }

  send(token: string, message: PushMessage): void {
    const mailbox = this.database.tables.pushMailboxes.get(token);
    if (!mailbox) return;
    const pages = this.pages.get(token);
    // A set in the map has at least one page, since the last one to close removes it.
    if (pages) {
      for (const page of pages) deliver(page, message);
    } else {
      // With 50 waiting, the next message pushes out the oldest.
      const waiting = [...mailbox.waiting, message].slice(-MAXIMUM_WAITING);
      this.database.write([['pushMailboxes', token, { waiting }]]);
    }
  }

  open(token: string, page: WebSocket): void {
    const mailbox = this.database.tables.pushMailboxes.get(token);
    if (!mailbox) {
      page.close(UNKNOWN_TOKEN);
      return;
    }
    const pages = this.pages.get(token) ?? new Set();
    this.pages.set(token, pages.add(page));
    page.on('close', () => {
      pages.delete(page);
      if (pages.size === 0) this.pages.delete(token);
    });
    if (mailbox.waiting.length === 0) return;
    for (const message of mailbox.waiting) deliver(page, message);
    // Emptied after delivery, so a second page does not get the same messages again.
    this.database.write([['pushMailboxes', token, { waiting: [] }]]);
  }
}

function deliver(page: WebSocket, message: PushMessage): void {
  page.send(JSON.stringify({ id: randomUUID(), ...message }));
}
