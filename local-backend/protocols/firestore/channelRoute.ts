import { RequestError } from '../../RequestError';
import { parseJson } from '../http/Exchange';
import type { Route } from '../http/Route';
import { Channel, CHANNEL_HEADERS, type Conversation, frame, KEEP_ALIVE } from './Channel';

type Open = (kind: string, channel: Channel, authorization: string | undefined) => Conversation;

/** The SDK's two-way channels, version 8 of their protocol. */
export function channelRoute(open: Open): Route {
  const channels = new Map<string, Channel>();

  function start(kind: string, form: URLSearchParams): Channel {
    const channel = new Channel(() => channels.delete(channel.id));
    channels.set(channel.id, channel);
    try {
      channel.conversation = open(kind, channel, authorizationIn(form));
    } catch (error) {
      // Told through the channel itself, the client gets a new token and tries again.
      channel.send(RequestError.from(error));
    }
    return channel;
  }

  return {
    methods: ['GET', 'POST'],
    path: /^\/google\.firestore\.v1\.Firestore\/(Listen|Write)\/channel$/,
    async answer(exchange, kind) {
      const form = new URLSearchParams(await exchange.text());
      const id = exchange.parameter('SID');
      const channel = id === null ? start(kind, form) : channels.get(id);
      const confirmed = Number(exchange.parameter('AID'));
      if (exchange.parameter('TYPE') === 'terminate') {
        channel?.close();
        exchange.send(200, '', CHANNEL_HEADERS);
      } else if (!channel) {
        // The client then opens a new channel: that is how it gets over a restart.
        exchange.send(400, 'Unknown SID', CHANNEL_HEADERS);
      } else if (exchange.parameter('RID') === 'rpc') {
        channel.attach(exchange.response, confirmed, exchange.parameter('CI') === '1');
      } else {
        channel.confirm(confirmed);
        receiveAll(channel, form);
        const greeting = [[0, ['c', channel.id, '', 8, 12, KEEP_ALIVE]]];
        exchange.send(200, frame(id === null ? greeting : channel.status()), CHANNEL_HEADERS);
      }
    },
    end() {
      for (const channel of [...channels.values()]) channel.close();
    },
  };
}

function receiveAll(channel: Channel, form: URLSearchParams): void {
  const first = Number(form.get('ofs') ?? 0);
  const count = Number(form.get('count') ?? 0);
  for (let i = 0; i < count; i++) {
    const text = form.get(`req${i}___data__`);
    if (text === null) {
      throw new RequestError('INVALID_ARGUMENT', `Message ${i} of ${count} is missing`);
    }
    channel.receive(first + i, parseJson(text));
  }
}

/** The headers that belong to the whole channel come as a text in its first request. */
function authorizationIn(form: URLSearchParams): string | undefined {
  const line = (form.get('headers') ?? '')
    .split('\r\n')
    .find((header) => /^authorization:/i.test(header));
  return line?.slice('authorization:'.length).trim();
}
