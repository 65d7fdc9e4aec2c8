/*
 * Commits a client's groups of writes in the order they come. A message without a token opens the
 * stream and is answered with its id; each later group is answered with its commit or with the
 * error. After an error all further messages are ignored, so that no write lands without the ones
 * before it.
 */
import { z } from 'zod';
import type { Caller } from '../../backend';
import { parse } from '../http/parse';
import { RequestError } from '../../RequestError';
import type { Channel, Conversation } from './Channel';
import { commitAnswer } from './commitAnswer';
import type { GuardedDocuments } from './GuardedDocuments';
import { writeSchema } from './writes';

/**
 * The writes stay unchecked here and are parsed inside the `try`, so a malformed one is answered
 * like a refused one.
 */
const requestSchema = z.object({
  streamToken: z.string().optional(),
  writes: z.array(z.unknown()).optional(),
});

/** Takes a client's writes one group after the other. */
export class WriteConversation implements Conversation {
  private answerCount = 0;
  private hasFailed = false;

  constructor(
    private readonly channel: Channel,
    private readonly guarded: GuardedDocuments,
    private readonly caller: () => Caller,
  ) {}

  receive(message: unknown): void {
    // What was sent after a refused write comes again on a new channel.
    if (this.hasFailed) return;
    const { streamToken, writes = [] } = parse(requestSchema, message);
    if (streamToken === undefined) {
      this.channel.send({ streamId: this.channel.id, streamToken: this.nextToken() });
      return;
    }
    // An empty group is the client's good-bye.
    if (writes.length === 0) return;
    try {
      const parsed = parse(z.array(writeSchema), writes);
      const version = this.guarded.commit(parsed, this.caller());
      this.channel.send({ streamToken: this.nextToken(), ...commitAnswer(parsed, version) });
    } catch (error) {
      this.hasFailed = true;
      this.channel.send(RequestError.from(error));
    }
  }

  end(): void {}

  /**
   * A running count in base64: `MQ==` for 1, then `Mg==` for 2. Of a token that comes back, only
   * its presence matters.
   */
  private nextToken(): string {
    return Buffer.from(String(++this.answerCount)).toString('base64');
  }
}
