/*
 * Shows the stored password mails on a page and lets their links set a new password. The list
 * answers only requests from the same machine, while a link needs nothing but its code. Opening a
 * link only reads the mail; posting the form changes the account and then removes the mail, which
 * makes the link good for one change.
 */
import type { Database } from '../../database/Database';
import type { Exchange } from '../http/Exchange';
import { escapeHtml, page } from '../http/html';
import type { Route } from '../http/Route';
import { RequestError } from '../../RequestError';
import type { Mail } from './Mail';
import { hashPassword } from './passwords';
import { MINIMUM_PASSWORD } from './SignIn';
import type { StoredAccounts } from './StoredAccounts';

const LINK_LIFE = 60 * 60 * 1000;

/** The mails that a real backend would have sent, and the page that their links open. */
export function mailRoutes(database: Database, accounts: StoredAccounts): Route[] {
  // Throws instead of returning null, so callers can use the mail at once. A mail sent 61 minutes
  // ago fails like an unknown code, even though its row is still there.
  const mailOf = (code: string): Mail => {
    const mail = database.tables.mails.get(code);
    if (!mail || mail.sentAt < Date.now() - LINK_LIFE) {
      throw new RequestError('NOT_FOUND', 'This link was used already or is too old');
    }
    return mail;
  };
  return [
    {
      methods: ['GET'],
      path: /^\/mails$/,
      answer(exchange) {
        checkIsLocal(exchange);
        // Reversed, so that the last mail in the table comes first.
        const mails = [...database.tables.mails.values()].reverse();
        exchange.sendPage(
          page('Mails', mails.length ? mails.map(mailLine).join('\n') : 'None yet.'),
        );
      },
    },
    {
      methods: ['GET'],
      path: /^\/mails\/(\w+)$/,
      answer(exchange, code) {
        exchange.sendPage(passwordPage(mailOf(code)));
      },
    },
    {
      methods: ['POST'],
      path: /^\/mails\/(\w+)$/,
      async answer(exchange, code) {
        // The body is read before the mail is looked up. From the lookup to the removal nothing is
        // awaited, so two posts with the same code can't both find the mail.
        const password = new URLSearchParams(await exchange.text()).get('password') ?? '';
        const { uid, email } = mailOf(code);
        if (password.length < MINIMUM_PASSWORD) {
          throw new RequestError('INVALID_ARGUMENT', `At least ${MINIMUM_PASSWORD} characters`);
        }
        const passwordHash = hashPassword(password);
        // The time of the change is what ends older refresh tokens: those signed before it are
        // refused.
        accounts.update(uid, { passwordHash, passwordChangedAt: Date.now() });
        database.write([['mails', code, null]]);
        exchange.sendPage(page('New password', `<p>${escapeHtml(email)} has a new password.`));
      },
    },
  ];
}

/** Whoever reads these mails can take an account over, so they are for this machine only. */
function checkIsLocal({ request }: Exchange): void {
  const address = request.socket.remoteAddress ?? '';
  // Takes the loopback addresses of IPv6 and IPv4, and IPv4 ones written in IPv6 form, as a socket
  // that listens on both reports them.
  if (/^(::1|(::ffff:)?127\.[\d.]+)$/.test(address)) return;
  throw new RequestError('PERMISSION_DENIED', 'Open this page on the machine of the backend');
}

function mailLine({ code, email, sentAt }: Mail): string {
  const time = new Date(sentAt).toLocaleString();
  // The address comes from a request and must be escaped; the code is made here of hex digits and
  // needs none.
  return `<p>${time}, to ${escapeHtml(email)}: <a href="/mails/${code}">choose a new password</a>`;
}

function passwordPage({ email }: Mail): string {
  // The form names no action, so the browser posts it to the address of the page, which holds the
  // code.
  return page(
    'New password',
    `<form method="post">
  <p>For ${escapeHtml(email)}:
  <p><input name="password" type="password" minlength="${MINIMUM_PASSWORD}" required autofocus>
  <button>Save</button>
</form>`,
  );
}
