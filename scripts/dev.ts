// The local backend with Metro behind it: the app changes while its files are being written.
import { spawn } from 'node:child_process';
import path from 'node:path';
import { networkAddress } from './backend/networkAddress';
import { proxyTo } from './backend/proxyTo';
import { readOptions, startLocalBackend, stopWithProcess } from './backend/startLocalBackend';
import { LOCAL_VALUES } from './build/web';

async function main() {
  const options = readOptions();
  const metroPort = options.port + 1;
  const appServer = proxyTo(`http://127.0.0.1:${metroPort}`);
  const server = await startLocalBackend(options, { appServer });
  const host = options.lan ? networkAddress() : 'localhost';
  const address = `http://${host}:${server.port}`;

  const metro = startMetro(metroPort, options.lan, {
    ...LOCAL_VALUES,
    LOCAL_BACKEND_URL: address,
    LUMARO_FIREBASE_STORAGE_BASE_URL: `${address}/files`,
  });
  metro.on('exit', () => void server.stop().then(() => process.exit(metro.exitCode ?? 0)));
  stopWithProcess(async () => {
    metro.kill();
    await server.stop();
  });

  console.log(`Lumaro: ${server.url}`);
  if (options.lan)
    console.log(`On a phone: ${address}, development build: http://${host}:${metroPort}`);
  else console.log(`On a phone of this network (${networkAddress()}): npm run dev -- --lan`);
}

function startMetro(port: number, lan: boolean, values: Record<string, string>) {
  const cli = path.resolve('node_modules/expo/bin/cli');
  const reach = lan ? '--lan' : '--localhost';
  return spawn(process.execPath, [cli, 'start', reach, '--port', String(port)], {
    stdio: 'inherit',
    env: { ...process.env, ...values },
  });
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
