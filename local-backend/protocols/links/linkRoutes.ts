/*
 * Stores small share links and answers for them under `/l`. A POST saves the texts and returns an
 * address; opening that address leads to the app with the link's id, and the app then fetches the
 * texts from `/data`.
 */
import { randomBytes } from 'node:crypto';
import { z } from 'zod';
import type { Database } from '../../database/Database';
import { parse } from '../http/parse';
import type { Route } from '../http/Route';
import { RequestError } from '../../RequestError';

const text = z.string().nullable().default(null);
const linkSchema = z
  .object({
    title: text,
    message: text,
    imageUrl: text,
    feature: text,
    data: z.record(z.string(), z.string()),
  })
  .refine((link) => JSON.stringify(link).length <= 10_000, 'More than 10,000 characters');

/** Links that open the app and carry a few texts into it. */
export function linkRoutes(database: Database): Route[] {
  const links = database.tables.shareLinks;
  return [
    {
      methods: ['POST'],
      path: /^\/l$/,
      async answer(exchange) {
        // Six bytes make eight characters out of letters, digits, `-` and `_`, which the patterns
        // below accept.
        const id = randomBytes(6).toString('base64url');
        const link = { id, ...parse(linkSchema, await exchange.json()) };
        database.write([['shareLinks', id, link]]);
        // Built on the address that the request came to, so the link works under the same host.
        exchange.sendJson(200, { id, url: new URL(`/l/${id}`, exchange.url).href });
      },
    },
    {
      methods: ['GET', 'HEAD'],
      path: /^\/l\/([\w-]+)$/,
      // An unknown link still opens the app, just without an id.
      answer: (exchange, id) => exchange.redirect(links.has(id) ? `/?link=${id}` : '/'),
    },
    {
      methods: ['GET'],
      path: /^\/l\/([\w-]+)\/data$/,
      answer(exchange, id) {
        const link = links.get(id);
        if (!link) throw new RequestError('NOT_FOUND', `There is no link ${id}`);
        exchange.sendJson(200, link);
      },
    },
  ];
}
