import { announceInternetReturn, isReturnAwaited } from '../internet';
import { askCloud } from './askCloud';
import { hasConnection } from './connection';
import { reconnect, replaceLostStreams } from './streams';

/** How often a silent cloud is asked whether it is back, in milliseconds. */
const FIRST_PAUSE = 1_000;
const LONGEST_PAUSE = 4_000;
/** Between two returns, at first. */
const SHORTEST_PEACE = 10_000;
const LONGEST_PEACE = 300_000;

let isSearching = false;
let returnedAt = 0;
let peace = SHORTEST_PEACE;

/** Whoever got no answer calls this. When the cloud is back, what has failed can go on. */
export function searchCloud(): void {
  void reconnect();
  if (isSearching) return;
  isSearching = true;
  void findCloud().then((isFound) => {
    isSearching = false;
    if (isFound) announceInternetReturn();
  });
}

/** Goes on as long as somebody waits for it. */
async function findCloud(): Promise<boolean> {
  let pause = FIRST_PAUSE;
  for (await wait(pause); isReturnAwaited(); await wait(pause)) {
    pause = Math.min(pause * 1.5, LONGEST_PAUSE);
    const mayReturn = Date.now() > returnedAt + peace;
    const answerTime = mayReturn && hasConnection() ? await askCloud() : null;
    if (answerTime === null) continue;
    noteReturn();
    await replaceLostStreams(answerTime);
    return true;
  }
  return false;
}

/** What fails although the cloud answers is tried again ever more rarely. */
function noteReturn() {
  const now = Date.now();
  peace = now < returnedAt + 2 * peace ? Math.min(2 * peace, LONGEST_PEACE) : SHORTEST_PEACE;
  returnedAt = now;
}

function wait(time: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, time));
}
