import { deleteApp, getApps } from 'firebase/app';
import { type Server, type ServerOptions, startServer } from '../../local-backend/server';
import type { Snapshot } from '../../local-backend/storage';
import { extra } from './expoConstants';

export interface LocalBackend {
  server: Server;
  /** Stops it, does something meanwhile, and starts it again where it was, with all its data. */
  restart(meanwhile?: () => Promise<void>): Promise<void>;
}

/** A local backend of the test file's own, to which the app's cloud client is connected. */
export function useLocalBackend(
  options: ServerOptions = {},
  loadWorld?: () => Promise<Snapshot>,
): LocalBackend {
  let server: Server | undefined;
  beforeAll(async () => {
    server = await startServer(loadWorld ? { ...options, snapshot: await loadWorld() } : options);
    extra.localBackend = server.url;
  });
  afterAll(async () => {
    await Promise.all(getApps().map(deleteApp));
    await server?.stop();
  });
  return {
    get server() {
      if (!server) throw new Error('The local backend starts before the first test.');
      return server;
    },
    async restart(meanwhile) {
      const { port } = this.server;
      const snapshot = this.server.snapshot();
      await this.server.stop();
      await meanwhile?.();
      server = await startServer({ ...options, port, snapshot });
    },
  };
}
