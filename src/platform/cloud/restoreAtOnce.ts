import type { Auth } from 'firebase/auth';

const SESSION_REQUEST = /\/(accounts:lookup|v1\/token)\?/;

/**
 * The SDK answers nothing before it has asked the cloud about a stored sign-in, for up to a minute.
 * Refused, as without a connection, it goes on with what is stored: whether the account is still
 * there shows with the first read.
 */
export function restoreAtOnce(openAuth: () => Auth): Auth {
  const { fetch } = globalThis;
  globalThis.fetch = (address, options) =>
    SESSION_REQUEST.test(String(address))
      ? Promise.reject(new TypeError('The sign-in is being restored.'))
      : fetch(address, options);
  const auth = openAuth();
  void auth.authStateReady().finally(() => {
    globalThis.fetch = fetch;
  });
  return auth;
}
