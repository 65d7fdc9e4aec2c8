import type { Exchange } from './Exchange';

const EXPOSED = ['X-Goog-Upload-Status', 'X-Goog-Upload-URL', 'X-Goog-Upload-Size-Received'];

/**
 * Lets pages of this host's other ports in: those of the bundler. Pages from elsewhere have no
 * business here. True when the request asked for nothing else.
 */
export function answerOriginCheck(exchange: Exchange): boolean {
  const origin = exchange.header('origin');
  if (origin && isNeighbour(origin, exchange.url.hostname)) {
    const { response } = exchange;
    response.setHeader('Access-Control-Allow-Origin', origin);
    response.setHeader('Access-Control-Allow-Credentials', 'true');
    response.setHeader('Access-Control-Expose-Headers', EXPOSED.join(', '));
    response.setHeader('Vary', 'Origin');
  }
  if (exchange.method !== 'OPTIONS') return false;
  exchange.send(204, '', {
    'Access-Control-Allow-Methods': 'GET, POST, DELETE',
    'Access-Control-Allow-Headers': exchange.header('access-control-request-headers') ?? '',
    'Access-Control-Max-Age': '86400',
  });
  return true;
}

const THIS_MACHINE = ['localhost', '127.0.0.1'];

function isNeighbour(origin: string, host: string): boolean {
  if (!URL.canParse(origin)) return false;
  const { hostname } = new URL(origin);
  return hostname === host || THIS_MACHINE.includes(hostname);
}
