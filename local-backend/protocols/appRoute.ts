import sirv from 'sirv';
import type { Route } from './http/Route';
import { RequestError } from '../RequestError';

/** The browser version of the app. Its own addresses, which are no files, all open its one page. */
export function appRoute(folder: string): Route {
  const serve = sirv(folder, { dev: true, etag: true, single: true });
  return {
    methods: ['GET', 'HEAD'],
    path: /^\//,
    answer({ request, response, path }) {
      serve(request, response, () => {
        throw new RequestError('NOT_FOUND', `There is no file ${path}`);
      });
    },
  };
}
