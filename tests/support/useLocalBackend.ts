import { deleteApp, getApps } from 'firebase/app';
import { type Server, startServer } from '../../local-backend/server';
import { extra } from './expoConstants';

/** A local backend of the test file's own, to which the app's cloud client is connected. */
export function useLocalBackend(options: Parameters<typeof startServer>[0] = {}): {
  server: Server;
} {
  const backend = {} as { server: Server };
  beforeAll(async () => {
    backend.server = await startServer({ folder: null, ...options });
    extra.localBackend = backend.server.url;
  });
  afterAll(async () => {
    await Promise.all(getApps().map(deleteApp));
    await backend.server.stop();
  });
  return backend;
}
