// Builds the browser version of the app and serves it together with the local backend.
import path from 'node:path';
import { networkAddress } from './backend/networkAddress';
import { readOptions, startLocalBackend, stopWithProcess } from './backend/startLocalBackend';
import { buildWeb } from './build/web';

async function main() {
  const options = readOptions();
  const appFolder = path.resolve('.local/web');
  console.log('Preparing the app…');
  const [server] = await Promise.all([
    startLocalBackend(options, { appFolder }),
    buildWeb(appFolder),
  ]);
  stopWithProcess(() => server.stop());
  console.log(`Lumaro: ${server.url}`);
  if (options.lan) console.log(`On a phone: http://${networkAddress()}:${server.port}`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
