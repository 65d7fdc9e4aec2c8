import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

/** Another server that has the app's page, such as the bundler while the app is being written. */
export interface AppServer {
  answer(request: IncomingMessage, response: ServerResponse): Promise<void>;
  /** Takes over a connection that becomes a WebSocket. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}
