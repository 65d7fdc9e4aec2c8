/*
 * Gives out push tokens and takes them back over HTTP. Connected pages of a deleted token are
 * closed by `PushPost.remove`.
 */
import type { Route } from '../http/Route';
import type { PushPost } from './PushPost';

export function pushRoutes(post: PushPost): Route[] {
  return [
    {
      methods: ['POST'],
      path: /^\/push\/tokens$/,
      answer: (exchange) => exchange.sendJson(200, { token: post.register() }),
    },
    {
      methods: ['DELETE'],
      path: /^\/push\/tokens\/([\w-]+)$/,
      answer(exchange, token) {
        post.remove(token);
        exchange.sendJson(200, {});
      },
    },
  ];
}
