import { createProxyServer, proxyUpgrade } from 'httpxy';
import type { AppServer } from '../../local-backend/protocols/AppServer';

/** Passes the requests for the app on to another server. */
export function proxyTo(target: string): AppServer {
  const proxy = createProxyServer({ target });
  return {
    async answer(request, response) {
      try {
        await proxy.web(request, response);
      } catch {
        response.writeHead(503, { 'Content-Type': 'text/plain', 'Retry-After': '1' });
        response.end('The app is not ready yet: try again in a moment.');
      }
    },
    upgrade(request, socket, head) {
      proxyUpgrade(target, request, socket, head).catch(() => socket.destroy());
    },
  };
}
