import { randomUUID } from 'node:crypto';
import type { ServerResponse } from 'node:http';

/** Announced to the client, which gives a silent channel up after one and a half times this. */
export const KEEP_ALIVE = 30_000;
/** So long a channel waits for its client to come back. */
const ORPHAN_LIFE = 60_000;

/** What speaks through a channel. */
export interface Conversation {
  receive(message: unknown): void;
  end(): void;
}

/**
 * One of the SDK's two-way channels: the client sends messages as requests of their own, and
 * receives through the answer to a long one. Messages are numbered and kept until the client says
 * that it has them.
 */
export class Channel {
  readonly id = randomUUID();
  conversation: Conversation | null = null;
  isClosed = false;
  private receivedCount = 0;
  private lastNumber = 0;
  private lastSent = 0;
  private unconfirmed: [number: number, messages: unknown[]][] = [];
  private answer: ServerResponse | null = null;
  private isPolled = false;
  private timer: ReturnType<typeof setTimeout> | null = null;

  constructor(private readonly onClose: (channel: Channel) => void) {
    this.restartTimer();
  }

  send(message: unknown): void {
    if (!this.isClosed) this.push([message]);
  }

  /** A message that was sent again because its answer got lost is taken once. */
  receive(number: number, message: unknown): void {
    if (this.isClosed || number < this.receivedCount) return;
    this.receivedCount = number + 1;
    this.conversation?.receive(message);
  }

  confirm(number: number): void {
    this.unconfirmed = this.unconfirmed.filter(([sent]) => sent > number);
  }

  /** From now on messages go out through this answer; a polled one ends after the first. */
  attach(answer: ServerResponse, confirmed: number, isPolled: boolean): void {
    this.answer?.end();
    this.answer = answer;
    this.isPolled = isPolled;
    this.confirm(confirmed);
    this.lastSent = confirmed;
    answer.writeHead(200, CHANNEL_HEADERS);
    answer.flushHeaders();
    answer.on('close', () => {
      if (this.answer !== answer) return;
      this.answer = null;
      this.restartTimer();
    });
    // Without a first byte at once, the client takes the connection for one that holds data back.
    if (this.unconfirmed.length === 0 && !isPolled) this.push(['noop']);
    else this.flush();
    this.restartTimer();
  }

  /** Whether the client can receive, the last number sent, and the bytes it hasn't confirmed. */
  status(): [number, number, number] {
    return [this.answer ? 1 : 0, this.lastSent, JSON.stringify(this.unconfirmed).length];
  }

  close(): void {
    if (this.isClosed) return;
    this.isClosed = true;
    if (this.timer) clearTimeout(this.timer);
    this.answer?.end();
    this.onClose(this);
    this.conversation?.end();
  }

  private push(messages: unknown[]): void {
    this.unconfirmed.push([++this.lastNumber, messages]);
    this.flush();
  }

  private flush(): void {
    const fresh = this.unconfirmed.filter(([number]) => number > this.lastSent);
    if (!this.answer || fresh.length === 0) return;
    this.lastSent = this.lastNumber;
    this.answer.write(frame(fresh));
    if (!this.isPolled) return;
    const answer = this.answer;
    this.answer = null;
    answer.end();
    this.restartTimer();
  }

  private restartTimer(): void {
    if (this.timer) clearTimeout(this.timer);
    if (this.isClosed) return;
    const keepAlive = () => {
      this.push(['noop']);
      this.restartTimer();
    };
    this.timer = this.answer
      ? setTimeout(keepAlive, KEEP_ALIVE)
      : setTimeout(() => this.close(), ORPHAN_LIFE);
  }
}

export const CHANNEL_HEADERS = {
  'Content-Type': 'text/plain; charset=utf-8',
  'Cache-Control': 'no-cache',
  'X-Content-Type-Options': 'nosniff',
};

/** The length in UTF-16 units, a line end, and the messages. */
export function frame(messages: unknown): string {
  const text = JSON.stringify(messages);
  return `${text.length}\n${text}`;
}
