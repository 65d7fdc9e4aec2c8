import { z } from 'zod';
import type { BackendServices, Callable } from '../../backend';
import { CallableError, type CallableErrorCode } from '../../CallableError';
import type { Sessions } from '../accounts/Sessions';
import { parse } from '../http/parse';
import type { Route } from '../http/Route';
import { PROJECT } from '../project';
import { RequestError, type Status } from '../../RequestError';

const STATUSES: Record<CallableErrorCode, Status> = {
  'invalid-argument': 'INVALID_ARGUMENT',
  'failed-precondition': 'FAILED_PRECONDITION',
  unauthenticated: 'UNAUTHENTICATED',
  'permission-denied': 'PERMISSION_DENIED',
  'not-found': 'NOT_FOUND',
  'already-exists': 'ALREADY_EXISTS',
  'resource-exhausted': 'RESOURCE_EXHAUSTED',
  aborted: 'ABORTED',
  unavailable: 'UNAVAILABLE',
  internal: 'INTERNAL',
};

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
      const caller = sessions.callerOf(exchange.header('authorization'));
      const callable = Object.hasOwn(callables, name) ? callables[name] : undefined;
      if (!callable) throw new RequestError('NOT_FOUND', `There is no callable ${name}`);
      const { data } = parse(z.object({ data: z.unknown() }), await exchange.json());
      try {
        exchange.sendJson(200, { result: (await callable(data, caller, services)) ?? null });
      } catch (error) {
        if (!(error instanceof CallableError)) throw error;
        throw new RequestError(STATUSES[error.code], error.message);
      }
    },
  };
}
