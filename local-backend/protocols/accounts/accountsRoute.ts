/*
 * Hands each sign-in request of the SDK to the matching operation and sends what it returns as
 * JSON. The operation is the last part of the path, so "accounts:signUp" gives "signUp" and a
 * plain "token" gives "token". Errors thrown by an operation pass through to the caller of the
 * route.
 */
import type { Route } from '../http/Route';
import { RequestError } from '../../RequestError';
import type { SignIn } from './SignIn';

/** The addresses that the SDK's sign-in calls. */
export function accountsRoute(signIn: SignIn): Route {
  return {
    methods: ['POST'],
    path: /^\/(?:identitytoolkit|securetoken)\.googleapis\.com\/v1\/(?:accounts:)?(\w+)$/,
    async answer(exchange, operation) {
      switch (operation) {
        case 'signUp':
          return exchange.sendJson(200, signIn.signUp(await exchange.json()));
        case 'signInWithPassword':
          return exchange.sendJson(200, await signIn.signInWithPassword(await exchange.json()));
        case 'signInWithIdp':
          return exchange.sendJson(200, signIn.signInWithIdp(await exchange.json()));
        case 'lookup':
          return exchange.sendJson(200, signIn.lookup(await exchange.json()));
        case 'sendOobCode':
          return exchange.sendJson(200, signIn.sendOobCode(await exchange.json()));
        // A refresh arrives as a form, not as JSON like the others. A missing token becomes an
        // empty text, which is refused as expired.
        case 'token': {
          const form = new URLSearchParams(await exchange.text());
          return exchange.sendJson(200, signIn.refresh(form.get('refresh_token') ?? ''));
        }
        default:
          throw new RequestError('INVALID_ARGUMENT', `OPERATION_NOT_ALLOWED : ${operation}`);
      }
    },
  };
}
