/*
 * Answers the SDK's calls of backend functions: it finds out who calls, picks the function by the
 * last part of the path, and sends its result wrapped as the SDK expects.
 */
import { z } from 'zod';
import type { BackendServices, Callable } from '../../backend';
import type { Sessions } from '../accounts/Sessions';
import { parse } from '../http/parse';
import type { Route } from '../http/Route';
import { PROJECT } from '../project';
import { RequestError } from '../../RequestError';

/** The backend's callables, in whatever region the app names. */
export function callableRoute(
  callables: Record<string, Callable>,
  services: BackendServices,
  sessions: Sessions,
): Route {
  return {
    methods: ['POST'],
    path: new RegExp(`^/${PROJECT}/[\\w-]+/(\\w+)$`),
    async answer(exchange, name) {
      // Without the header the caller is nobody; with a bad or expired token this throws, before
      // the name is looked up.
      const caller = sessions.callerOf(exchange.header('authorization'));
      // A plain lookup would also find inherited members, such as "toString".
      const callable = Object.hasOwn(callables, name) ? callables[name] : undefined;
      if (!callable) throw new RequestError('NOT_FOUND', `There is no callable ${name}`);
      const { data } = parse(z.object({ data: z.unknown() }), await exchange.json());
      // JSON leaves out undefined, so a function that returns nothing answers null.
      exchange.sendJson(200, { result: (await callable(data, caller, services)) ?? null });
    },
  };
}
