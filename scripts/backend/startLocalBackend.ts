import path from 'node:path';
import { parseArgs } from 'node:util';
import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { emptyWorld, sampleWorld } from '../../local-backend/sample-world/sampleWorld';
import { type Server, type ServerOptions, startServer } from '../../local-backend/server';
import { clearFolder, isNewFolder } from '../../local-backend/storage';

const FOLDER = path.resolve('.local/backend');

/** What both ways to run the app take from the command line. */
export function readOptions() {
  const { values } = parseArgs({
    options: {
      reset: { type: 'boolean', default: false },
      empty: { type: 'boolean', default: false },
      lan: { type: 'boolean', default: false },
    },
  });
  return { ...values, port: Number(process.env.PORT || 8080) };
}

type Options = ReturnType<typeof readOptions>;

/** The backend with the data of the last time or, at first, with the sample or an empty world. */
export async function startLocalBackend(
  { reset, empty, lan, port }: Options,
  app: Pick<ServerOptions, 'appFolder' | 'appServer'>,
): Promise<Server> {
  if (reset) await clearFolder(FOLDER);
  const isNew = isNewFolder(FOLDER);
  if (empty && !isNew) throw new Error('There is data already: --empty needs --reset, too.');
  if (isNew && !empty) console.log('Making the sample world…');
  const newWorld = empty ? emptyWorld : sampleWorld;
  return startServer({
    ...app,
    port,
    host: lan ? '0.0.0.0' : '127.0.0.1',
    folder: FOLDER,
    backend: lumaroBackend,
    snapshot: isNew ? await newWorld() : undefined,
  });
}

/** Ends the process cleanly on Ctrl-C and when it is told to. */
export function stopWithProcess(stop: () => Promise<void>): void {
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.once(signal, () => void stop().then(() => process.exit(0)));
  }
}
