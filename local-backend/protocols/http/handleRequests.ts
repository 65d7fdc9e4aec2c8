import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { RequestError } from '../../RequestError';
import { answerOriginCheck } from './cors';
import { Exchange } from './Exchange';
import type { Route } from './Route';

/** Lets tests make the network bad. */
export interface NetworkFlags {
  /** Requests are taken and not answered. */
  stall: boolean;
  /** Milliseconds before each answer. */
  delay: number;
}

/** Finds the route of each request; whatever goes wrong there becomes an answer, too. */
export function handleRequests(
  routes: Route[],
  flags: NetworkFlags,
  isForUs: (request: IncomingMessage) => boolean,
): RequestListener {
  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!isForUs(request)) {
      throw new RequestError('PERMISSION_DENIED', `This is not ${request.headers.host}`);
    }
    const exchange = new Exchange(request, response);
    if (answerOriginCheck(exchange)) return;
    for (const route of routes) {
      const match = route.path.exec(exchange.path);
      if (!match || !route.methods.includes(exchange.method)) continue;
      await route.answer(exchange, ...match.slice(1));
      return;
    }
    throw new RequestError('NOT_FOUND', `There is no ${exchange.method} ${exchange.path}`);
  }

  async function respond(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (flags.delay > 0) await wait(flags.delay);
    while (flags.stall && !response.destroyed) await wait(50);
    try {
      if (!response.destroyed) await answer(request, response);
    } catch (error) {
      if (!response.destroyed) refuse(response, error);
    }
  }

  return (request, response) => void respond(request, response);
}

function refuse(response: ServerResponse, error: unknown): void {
  const refusal = RequestError.from(error);
  if (response.headersSent) {
    response.destroy();
    return;
  }
  // What the client may still be sending is not waited for.
  const headers = { 'Content-Type': 'application/json; charset=utf-8', Connection: 'close' };
  response.writeHead(refusal.httpStatus, headers).end(JSON.stringify(refusal));
}
