import { AnswerLimit } from './connection';

/** Asks about the account that is signed in, or for its new token. */
const SESSION_REQUEST = /\/(accounts:lookup|v1\/token)\?/;

/**
 * The SDK restores a sign-in only after it has asked the cloud, and waits up to a minute for that.
 * Cut off, it goes on with what it knows. This comes right after the start has given up waiting, so
 * that its next attempt finds somebody signed in.
 */
export function limitSessionRequests() {
  const request = globalThis.fetch;
  globalThis.fetch = (address, options) => {
    if (!SESSION_REQUEST.test(String(address))) return request(address, options);
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), AnswerLimit.document + 500);
    const answer = request(address, { ...options, signal: controller.signal });
    return answer.finally(() => clearTimeout(timer));
  };
}
