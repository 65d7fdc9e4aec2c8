/*
 * Accepts web sockets on `/push` and hands each page to the `PushPost` with the token from its
 * address.
 */
import type { Server } from 'node:http';
import { WebSocketServer } from 'ws';
import type { PushPost } from './PushPost';

/** Lets the app's pages connect for their push messages. */
export function acceptPages(server: Server, post: PushPost): void {
  const sockets = new WebSocketServer({ server, path: '/push', maxPayload: 1000 });
  sockets.on('connection', (page, request) => {
    // Without a listener, an error event would be thrown and could end the process.
    page.on('error', () => page.terminate());
    const address = new URL(request.url ?? '', 'http://localhost');
    post.open(address.searchParams.get('token') ?? '', page);
  });
}
