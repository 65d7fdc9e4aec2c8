import { createServer, type IncomingMessage, type Server as HttpServer } from 'node:http';
import type { Socket } from 'node:net';
import type { Backend, BackendServices } from './backend';
import { acceptSockets } from './protocols/acceptSockets';
import type { AppServer } from './protocols/AppServer';
import { appRoute } from './protocols/appRoute';
import { handleRequests, type NetworkFlags } from './protocols/http/handleRequests';
import { isThisMachine } from './protocols/http/ownNames';
import { cloudRoutes } from './protocols/routes';
import { createServices } from './services';
import { openStorage, type Snapshot } from './storage';

const LOCAL_HOST = '127.0.0.1';

export interface ServerOptions {
  /** Any free one when left out. */
  port?: number;
  /** Where it listens: on this machine only, unless asked otherwise. */
  host?: string;
  /** Where the data is kept; in memory only when it is null. */
  folder?: string | null;
  /** What a new world of data begins with. */
  snapshot?: Snapshot;
  /** The built browser version of the app. */
  appFolder?: string;
  /** Where the app comes from instead. */
  appServer?: AppServer;
  /** Without it everything is allowed and nothing happens by itself. */
  backend?: Backend;
}

export interface Server {
  port: number;
  url: string;
  services: BackendServices;
  flags: NetworkFlags;
  /** Resolves when the backend has reacted to everything that happened so far. */
  settle(): Promise<void>;
  snapshot(): Snapshot;
  stop(): Promise<void>;
}

export async function startServer(options: ServerOptions = {}): Promise<Server> {
  const { port = 0, host = LOCAL_HOST, folder = null, snapshot = null } = options;
  const { appServer = null, appFolder = null, backend = null } = options;

  const storage = await openStorage(folder, snapshot);
  const services = createServices(storage, backend);
  const flags: NetworkFlags = { stall: false, delay: 0 };
  const routes = cloudRoutes(storage.database, services, backend);
  const app = appServer ?? appFolder;
  if (app !== null) routes.push(appRoute(app));

  const isForUs = ({ headers }: IncomingMessage) =>
    isThisMachine(headers.host, host !== LOCAL_HOST);
  const server = createServer(handleRequests(routes, flags, isForUs));
  // Longer than browsers keep unused connections, so that none is cut while a request sets out.
  server.keepAliveTimeout = 60_000;
  acceptSockets(server, services.push, appServer, isForUs);
  const sockets = trackSockets(server);
  const address = await listen(server, port, host).catch((error) => {
    storage.close();
    throw error;
  });
  services.events.start();

  return {
    ...address,
    services,
    flags,
    settle: () => services.events.settle(),
    snapshot: () => ({ rows: storage.database.rows(), blobs: storage.blobs }),
    async stop() {
      const closed = new Promise((resolve) => server.close(resolve));
      for (const route of routes) route.end?.();
      for (const socket of sockets) socket.destroy();
      await Promise.all([closed, services.events.stop()]);
      storage.close();
    },
  };
}

/** The open connections, also those that have become WebSockets. */
function trackSockets(server: HttpServer): Set<Socket> {
  const sockets = new Set<Socket>();
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  return sockets;
}

function listen(
  server: HttpServer,
  port: number,
  host: string,
): Promise<Pick<Server, 'port' | 'url'>> {
  return new Promise((resolve, reject) => {
    server.on('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      reject(isTaken ? new Error(`Port ${port} is taken; choose another with PORT`) : error);
    });
    server.listen(port, host, () => {
      const address = server.address();
      if (typeof address !== 'object' || !address) return;
      resolve({ port: address.port, url: `http://localhost:${address.port}` });
    });
  });
}
