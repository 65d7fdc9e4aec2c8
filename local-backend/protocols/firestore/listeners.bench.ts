// How soon everybody who has the feed open hears of what is new.
import { addCatch, newWorld } from '../../duties/testWorld';
import { lumaroBackend } from '../../lumaroBackend';
import { type Server, startServer } from '../../server';
import { MemoryBlobs } from '../files/Blobs';

/**
 * In each round 200 listeners must hear of 20 catches, which makes 4000 deliveries to wait for.
 */
const LISTENERS = 200;
const WRITERS = 20;
const ROUNDS = 7;
const ACCOUNT = { email: 'ana@lumaro.test', password: 'parola1' };

/**
 * The first message of a listener, as the SDK would send it: the whole collection without filter,
 * order or limit, so that each new entry concerns each listener.
 */
const FEED = {
  database: 'projects/lumaro-local/databases/(default)',
  addTarget: {
    targetId: 2,
    query: {
      parent: 'projects/lumaro-local/databases/(default)/documents',
      structuredQuery: { from: [{ collectionId: 'all_feeds' }] },
    },
  },
};

async function main() {
  const { database } = newWorld();
  const snapshot = { rows: database.rows(), blobs: new MemoryBlobs() };
  const server = await startServer({ backend: lumaroBackend, snapshot });
  server.services.accounts.create({ uid: 'ana', ...ACCOUNT });
  const token = await signIn(server);
  // Sets, because the same name can turn up more than once in a stream and must count once.
  const listeners = Array.from({ length: LISTENERS }, () => new Set<string>());
  // The streams are open before the first round, so connecting is not part of the measured time.
  await Promise.all(listeners.map((heard) => listen(server, token, heard)));

  const times: number[] = [];
  for (let round = 1; round <= ROUNDS; round++) {
    const start = performance.now();
    // The commits follow each other without a pause, so the server gets to its streams only after
    // the last of them.
    for (let writer = 0; writer < WRITERS; writer++) {
      server.services.records.commit([addCatch(`catch-${round}-${writer}`, 'ana')]);
    }
    // The sets are never emptied, so the goal grows: 20 names after the first round, 40 after the
    // second. The slowest listener ends the round.
    while (listeners.some(({ size }) => size < round * WRITERS)) {
      await new Promise((resolve) => setTimeout(resolve, 1));
    }
    times.push(performance.now() - start);
    // Work that is still going on finishes outside the measured time and doesn't slow the next
    // round.
    await server.settle();
  }
  // Of seven sorted times this takes the one at index 3, so a single slow round, such as the
  // first, doesn't decide the result.
  const median = times.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)] ?? 0;
  console.log(`${LISTENERS} listeners hear of ${WRITERS} catches: ${median.toFixed(0)} ms`);
  await server.stop();
}

async function signIn({ url }: Server): Promise<string> {
  const address = `${url}/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword?key=local`;
  const body = JSON.stringify({ ...ACCOUNT, returnSecureToken: true });
  const answer = await fetch(address, { method: 'POST', body });
  return (await answer.json()).idToken;
}

/** The SDK's own work would take longer than the backend's: this only notes what comes. */
async function listen({ url }: Server, token: string, heard: Set<string>): Promise<void> {
  const channel = `${url}/google.firestore.v1.Firestore/Listen/channel?VER=8`;
  const body = new URLSearchParams({
    headers: `Authorization:Bearer ${token}\r\n`,
    count: '1',
    ofs: '0',
    req0___data__: JSON.stringify(FEED),
  });
  // One request opens the channel and brings along both the token and the target. The answer holds
  // the channel's id after "c", which the next request needs as its SID.
  const greeting = await (await fetch(`${channel}&RID=1`, { method: 'POST', body })).text();
  const [, id] = /\["c","([^"]+)"/.exec(greeting) ?? [];
  // `RID=rpc` asks for the long answer on which the server sends its messages; `AID=0` confirms
  // the greeting, which has number 0.
  const stream = await fetch(`${channel}&SID=${id}&RID=rpc&AID=0&CI=0&TYPE=xmlhttp`);
  // Not awaited, as the stream goes on until the server stops. The error that this may cause is
  // expected and ignored.
  void note(stream, heard).catch(() => {});
}

async function note(stream: Response, heard: Set<string>): Promise<void> {
  const decoder = new TextDecoder();
  let unread = '';
  for await (const part of stream.body ?? []) {
    // In streaming mode the decoder keeps a character that is cut between two parts until its rest
    // arrives.
    unread += decoder.decode(part, { stream: true });
    // The closing quote belongs to the pattern: without it, "catch-1-12" cut short would count as
    // "catch-1-1".
    for (const [name] of unread.matchAll(/all_feeds\/catch-\d+-\d+"/g)) heard.add(name);
    // The end is kept for a name that is cut between two parts. Names found in it again change
    // nothing in the set.
    unread = unread.slice(-100);
  }
}

void main();
