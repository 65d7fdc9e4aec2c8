/*
 * Maps requests to channels, which it keeps by id until they close. A request without a `SID`
 * opens a channel, with a conversation made by `open`. One whose `RID` is `rpc` lends its response
 * to the channel for messages to the client; others bring messages from the client and are
 * answered at once. `terminate` closes the channel.
 */
import type { Exchange } from '../http/Exchange';
import { parseJson } from '../http/Exchange';
import type { Route } from '../http/Route';
import { RequestError } from '../../RequestError';
import { Channel, CHANNEL_HEADERS, type Conversation, frame, KEEP_ALIVE } from './Channel';

type Open = (kind: string, channel: Channel, authorization: string | undefined) => Conversation;

/** The SDK's two-way channels, version 8 of their protocol. */
export class ChannelRoute implements Route {
  readonly methods = ['GET', 'POST'];
  readonly path = /^\/google\.firestore\.v1\.Firestore\/(Listen|Write)\/channel$/;
  private readonly channels = new Map<string, Channel>();

  constructor(private readonly open: Open) {}

  async answer(exchange: Exchange, kind: string): Promise<void> {
    const form = new URLSearchParams(await exchange.text());
    const id = exchange.parameter('SID');
    const channel = id === null ? this.start(kind, form) : this.channels.get(id);
    if (exchange.parameter('TYPE') === 'terminate') {
      channel?.close();
      exchange.send(200, '', CHANNEL_HEADERS);
    } else if (!channel) {
      // The client then opens a new channel: that is how it gets over a restart.
      exchange.send(400, 'Unknown SID', CHANNEL_HEADERS);
    } else if (exchange.parameter('RID') === 'rpc') {
      const isPolled = exchange.parameter('CI') === '1';
      channel.attach(exchange.response, Number(exchange.parameter('AID')), isPolled);
    } else {
      if (id !== null) channel.confirm(Number(exchange.parameter('AID')));
      // The greeting is message 0, outside the channel's own count, which begins at 1.
      const greeting = [[0, ['c', channel.id, '', 8, 12, KEEP_ALIVE]]];
      // Comes before `status()`, so that the numbers it reports include what these messages caused
      // to be sent.
      receiveAll(channel, form);
      exchange.send(200, frame(id === null ? greeting : channel.status()), CHANNEL_HEADERS);
    }
  }

  closeAll(): void {
    // Goes through a copy, because each `close` deletes its channel from the map.
    for (const channel of [...this.channels.values()]) channel.close();
  }

  private start(kind: string, form: URLSearchParams): Channel {
    const channel = new Channel(() => this.channels.delete(channel.id));
    this.channels.set(channel.id, channel);
    try {
      channel.conversation = this.open(kind, channel, authorizationIn(form));
    } catch (error) {
      // Told through the channel itself, the client gets a new token and tries again.
      channel.send(RequestError.from(error));
    }
    // If `open` failed, the channel lives on without a conversation: it counts what it receives
    // and drops it.
    return channel;
  }
}

function receiveAll(channel: Channel, form: URLSearchParams): void {
  // `ofs` is the number of the first message: with `ofs` 5 and `count` 2, `req0` is message 5 and
  // `req1` is 6. The channel needs these numbers to skip repeated ones.
  const first = Number(form.get('ofs') ?? 0);
  const count = Number(form.get('count') ?? 0);
  for (let i = 0; i < count; i++) {
    const text = form.get(`req${i}___data__`);
    if (text === null)
      throw new RequestError('INVALID_ARGUMENT', `Message ${i} of ${count} is missing`);
    channel.receive(first + i, parseJson(text));
  }
}

/** The headers that belong to the whole channel come as a text in its first request. */
function authorizationIn(form: URLSearchParams): string | undefined {
  // Any letter case matches, and the slice still fits since the length is the same:
  // `Authorization: Bearer x` gives `Bearer x`.
  const line = (form.get('headers') ?? '')
    .split('\r\n')
    .find((header) => /^authorization:/i.test(header));
  return line?.slice('authorization:'.length).trim();
}
