import type { Route } from '../http/Route';
import { BUCKET } from '../project';
import { RequestError } from '../../RequestError';
import type { StoredFiles } from './StoredFiles';

/** Files as the app shows them, to everybody who knows their address. */
export function fileRoute(files: StoredFiles): Route {
  return {
    methods: ['GET', 'HEAD'],
    path: /^\/files\/([^/]+)\/(.+)$/,
    answer(exchange, bucket, path) {
      const file = bucket === BUCKET ? files.get(path) : null;
      if (!file) throw notFound(path);
      const headers = {
        'Content-Type': file.contentType,
        ETag: `"${file.hash}"`,
        'Cache-Control': file.cacheControl ?? 'no-cache',
        // What users upload must not run as a part of the app.
        'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'; sandbox",
        'X-Content-Type-Options': 'nosniff',
      };
      if (exchange.header('if-none-match') === headers.ETag) return exchange.sendUnchanged(headers);
      const bytes = files.read(path);
      if (!bytes) throw notFound(path);
      exchange.send(200, bytes, headers);
    },
  };
}

function notFound(path: string): RequestError {
  return new RequestError('NOT_FOUND', `There is no file ${path}`);
}
