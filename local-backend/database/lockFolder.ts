import { createHash } from 'node:crypto';
import { realpathSync, rmSync } from 'node:fs';
import { connect, createServer, type Server } from 'node:net';
import path from 'node:path';

/**
 * Keeps a second backend out of the folder. The lock is a socket that only a living process
 * answers, so that one left behind by a crash doesn't count. Answers the function that unlocks.
 */
export async function lockFolder(folder: string): Promise<() => void> {
  const address = addressIn(folder);
  const server = await listen(address).catch(async (error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    if (await isAnswered(address)) {
      throw new Error(`Another local backend is running with the data in ${folder}`);
    }
    rmSync(address, { force: true });
    return listen(address);
  });
  return () => server.close();
}

function addressIn(folder: string): string {
  if (process.platform === 'win32') {
    const key = createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16);
    return `\\\\.\\pipe\\lumaro-${key}.lock`;
  }
  // The system takes a hundred characters at most.
  const absolute = path.resolve(folder, 'lock');
  const relative = path.relative('', absolute);
  return relative.length < absolute.length ? relative : absolute;
}

function isAnswered(address: string): Promise<boolean> {
  return new Promise((resolve) => {
    const socket = connect(address);
    socket.on('connect', () => {
      socket.destroy();
      resolve(true);
    });
    socket.on('error', () => resolve(false));
  });
}

function listen(address: string): Promise<Server> {
  return new Promise((resolve, reject) => {
    const server = createServer((socket) => socket.destroy());
    server.on('error', reject);
    server.listen(address, () => resolve(server.unref()));
  });
}
