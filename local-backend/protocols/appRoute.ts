import sirv from 'sirv';
import { RequestError } from '../RequestError';
import type { AppServer } from './AppServer';
import type { Route } from './http/Route';

/** The browser version of the app, at every address that nothing else has. */
export function appRoute(app: string | AppServer): Route {
  const answer = typeof app === 'string' ? serveFolder(app) : app.answer;
  return {
    methods: ['GET', 'HEAD', 'POST'],
    path: /^\//,
    answer: ({ request, response }) => answer(request, response),
  };
}

/** Another content has another name: the browser needn't ask again. */
const HASHED_NAME = /[-.][0-9a-f]{32}(@\dx)?\.\w+$/;
const FOR_EVER = 'public, max-age=31536000, immutable';

/** The app's own addresses are no files: they all open its one page. */
function serveFolder(folder: string): AppServer['answer'] {
  const serve = sirv(folder, {
    dev: true,
    etag: true,
    gzip: true,
    single: true,
    setHeaders(response, path) {
      if (HASHED_NAME.test(path)) response.setHeader('Cache-Control', FOR_EVER);
    },
  });
  return async (request, response) =>
    serve(request, response, () => {
      throw new RequestError('NOT_FOUND', `There is no file ${request.url}`);
    });
}
