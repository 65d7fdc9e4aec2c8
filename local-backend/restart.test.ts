/*
 * Checks what is left on disk after a backend was killed or its journal damaged. The tests share
 * one folder and run in order, each starting from the journal that the earlier ones left, so they
 * can not be moved or run alone. The first one needs a real process to kill; the others start and
 * stop servers within this one.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import {
  appendFileSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { deleteApp } from 'firebase/app';
import { createUserWithEmailAndPassword, signInWithEmailAndPassword } from 'firebase/auth';
import { doc, setDoc } from 'firebase/firestore';
import { ref, uploadBytes } from 'firebase/storage';
import { connectClient } from '../tests/support/connectClient';
import { freeBackend } from '../tests/support/freeBackend';
import type { Backend } from './backend';
import { type Server, startServer } from './server';

const folder = mkdtempSync(path.join(tmpdir(), 'lumaro-restart-'));
const journal = path.join(folder, 'journal.jsonl');
let child: ChildProcess;

afterAll(() => {
  child.kill('SIGKILL');
  rmSync(folder, { recursive: true });
});

/** A backend in a process of its own, to be killed. It never gets to react to anything. */
async function startProcess(): Promise<{ port: number; url: string }> {
  // The change handler returns a promise that is never settled, so no change is done with when the
  // process dies. The folder goes in as JSON, which keeps backslashes in its path intact.
  const script = `
    const { startServer } = require('./local-backend/server.ts');
    const yes = () => true;
    const backend = {
      access: { mayRead: yes, mayQuery: yes, mayWrite: yes, mayUpload: yes },
      callables: {},
      onChange: () => new Promise(() => {}),
      onUpload: async () => {},
    };
    const folder = ${JSON.stringify(folder)};
    startServer({ folder, backend }).then(({ port }) => process.send(port));
  `;
  // The `ipc` channel is what gives the child `process.send`.
  child = spawn(process.execPath, ['--import', 'tsx', '--input-type=commonjs', '-e', script], {
    stdio: ['ignore', 'inherit', 'inherit', 'ipc'],
  });
  // The port is sent after the server has started, so a client can connect right away.
  const [port] = await once(child, 'message');
  return { port, url: `http://localhost:${port}` };
}

async function inOwnProcess<T>(use: (server: Server) => Promise<T>, backend?: Backend): Promise<T> {
  const server = await startServer({ folder, backend });
  // Stops the server even when a check fails; otherwise the next test would be refused, as a
  // second backend in the same folder.
  return use(server).finally(() => server.stop());
}

test('everything that was answered outlives a killed backend', async () => {
  const client = connectClient(await startProcess());
  const { user } = await createUserWithEmailAndPassword(client.auth, 'ana@pop.ro', 'parola1');
  await uploadBytes(ref(client.storage, 'users/ana.jpg'), Buffer.from('photo'));
  await Promise.all(
    Array.from({ length: 50 }, (_, i) => setDoc(doc(client.firestore, `catches/c${i}`), { i })),
  );
  // This signal can not be caught, so the process has no chance to save anything on its way out.
  child.kill('SIGKILL');
  // The folder must be free before the next server starts in it.
  await once(child, 'exit');
  await deleteApp(client.app);

  // The killed process finished none of its reactions, so this server has to make up for all 50.
  // Paths are counted once each, however often a change is handed over.
  const reactedTo: string[] = [];
  const backend: Backend = {
    ...freeBackend,
    onChange: async ({ path }) => void reactedTo.push(path),
  };
  await inOwnProcess(async (server) => {
    expect(server.services.records.list('catches')).toHaveLength(50);
    await server.settle();
    expect(new Set(reactedTo).size).toBe(50);
    expect(server.services.files.read('users/ana.jpg')?.toString()).toBe('photo');
    const later = connectClient(server);
    // The same password and the same id show that the account itself was kept, not made anew.
    const again = await signInWithEmailAndPassword(later.auth, 'ana@pop.ro', 'parola1');
    expect(again.user.uid).toBe(user.uid);
    await deleteApp(later.app);
  }, backend);
});

test('a line that was cut off is left out with a word, and the journal goes on after it', async () => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  // The line ends within a string and has no line break, so whatever is written next must not be
  // joined to it.
  appendFileSync(journal, '[["documents","catches/half",{"path":"catc');
  // The first start meets the cut line and writes after it; the second shows that the journal can
  // still be read and added to.
  for (const id of ['first', 'second']) {
    await inOwnProcess(async ({ services: { records } }) => {
      expect(records.get('catches/half')).toBeNull();
      records.commit([{ set: `after/${id}`, fields: {} }]);
    });
  }
  await inOwnProcess(async ({ services: { records } }) => {
    expect(records.list('after').map(({ id }) => id)).toEqual(['first', 'second']);
  });
  // Three starts, but one complaint: the damage is reported by the first of them and not again.
  expect(log.mock.calls).toEqual([[expect.stringMatching(/1 damaged .*--reset/)]]);
  log.mockRestore();
});

test('damaged lines cost no more than themselves', async () => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  await inOwnProcess(async ({ services: { records } }) => {
    for (const id of ['changed', 'torn', 'whole']) {
      records.commit([{ set: `later/${id}`, fields: { text: `a ${id} line` } }]);
    }
  });
  const hole = '\0'.repeat(4096);
  // Four kinds of damage: zeros over the first five characters of the file, one changed letter,
  // zeros in the middle of a line, and zeros after the end. The changed letter leaves valid JSON
  // behind, so parsing alone would not notice it.
  const damaged = readFileSync(journal, 'utf8')
    .replace(/^.{5}/, hole)
    .replace('a changed line', 'a chanced line')
    .replace('a torn line', hole);
  writeFileSync(journal, damaged + hole);
  await inOwnProcess(async ({ services: { records } }) => {
    expect(records.list('later').map(({ id }) => id)).toEqual(['whole']);
    // These two came from the test before and lie between the damaged lines.
    expect(records.list('after')).toHaveLength(2);
  });
  expect(log).toHaveBeenCalledWith(expect.stringContaining('4 damaged'));
  log.mockRestore();
  const copies = readdirSync(folder)
    .filter((name) => name.includes('.damaged'))
    .sort();
  // One copy is from the test with the cut line, the other from this one. Sorted by name, the
  // second is the newer and holds the journal just as it was damaged.
  expect(copies).toHaveLength(2);
  expect(readFileSync(path.join(folder, copies[1] ?? ''), 'utf8')).toBe(damaged + hole);
});

test('a photo that only a damaged journal names is kept', async () => {
  const log = jest.spyOn(console, 'error').mockReturnValue();
  // Takes the last letter and the closing quote from the name, which spoils the line that tells of
  // the photo.
  writeFileSync(journal, readFileSync(journal, 'utf8').replace('"users/ana.jpg"', '"users/ana.jp'));
  // The second start finds a journal that is whole again.
  for (let start = 0; start < 2; start++) {
    await inOwnProcess(async ({ services: { files } }) => {
      expect(files.get('users/ana.jpg')).toBeNull();
    });
  }
  // No record names the file any more, yet it is still on the disk after both starts.
  expect(readdirSync(path.join(folder, 'files'))).toHaveLength(1);
  log.mockRestore();
});

test('a line may be of any length', async () => {
  // The two characters take 2 and 4 bytes, so the text has 1,020,000 bytes. If the journal is read
  // in parts, a part may end in the middle of a character.
  const text = 'ș🎣'.repeat(170_000);
  await inOwnProcess(async ({ services: { records } }) => {
    records.commit([{ set: 'long/text', fields: { text } }]);
  });
  await inOwnProcess(async ({ services: { records } }) => {
    // Compared outside of `expect`, so that a failure does not print the whole text twice.
    expect(records.get('long/text')?.text === text).toBe(true);
  });
});

test('a second backend is refused with a reason', async () => {
  await inOwnProcess(async () => {
    // The outer server is still running in the same folder at this point.
    await expect(startServer({ folder })).rejects.toThrow('Another local backend is running');
  });
});
