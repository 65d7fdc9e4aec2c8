/*
 * Sorts the HTTP server's upgrade requests: those that fail the given check are cut off, those for
 * /push become page connections that go to the post with their token, and the rest go to the app
 * server or, without one, are closed.
 */
import type { IncomingMessage, Server } from 'node:http';
import { WebSocketServer } from 'ws';
import type { AppServer } from './AppServer';
import type { PushPost } from './push/PushPost';

/** Connects the app's pages for their push messages. Other sockets are the app server's. */
export function acceptSockets(
  server: Server,
  post: PushPost,
  app: AppServer | null,
  isForUs: (request: IncomingMessage) => boolean,
): void {
  const pages = new WebSocketServer({ noServer: true, maxPayload: 1000 });
  server.on('upgrade', (request, socket, head) => {
    if (!isForUs(request)) {
      socket.destroy();
      return;
    }
    const [path, query] = (request.url ?? '').split('?');
    if (path === '/push') {
      pages.handleUpgrade(request, socket, head, (page) => {
        // An 'error' event without a listener would be thrown and could end the process.
        page.on('error', () => page.terminate());
        post.open(new URLSearchParams(query).get('token') ?? '', page);
      });
    } else if (app) app.upgrade(request, socket, head);
    else socket.destroy();
  });
}
