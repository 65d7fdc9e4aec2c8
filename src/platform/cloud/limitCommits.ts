import { AnswerLimit } from './connection';

const DOCUMENT_REQUEST = /\/documents:\w+(\?|$)/;

/**
 * A transaction's request has no time limit in the SDK, and while one hangs no other write goes on.
 * Such requests get one here, a little under the time in which they are given up.
 */
export function limitCommits() {
  const open: (this: XMLHttpRequest, method: string, url: string, isAsync?: boolean) => void =
    XMLHttpRequest.prototype.open;
  XMLHttpRequest.prototype.open = function (method: string, url: string | URL) {
    open.call(this, method, String(url), true);
    if (DOCUMENT_REQUEST.test(String(url))) this.timeout = AnswerLimit.document - 1_000;
  };
}
