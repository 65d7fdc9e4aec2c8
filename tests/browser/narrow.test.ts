/*
 * Puts long names and seven-digit counts into one record of a collection, opens its details in a
 * window 320 wide and expects no text to be cut off. The search for cut texts runs in the page
 * through evaluate, so it can use only the browser's own objects and what it declares itself. It
 * is repeated until its list is empty or time runs out.
 */
import { SceneTag } from '@/core/SceneTag';
import { sceneAddress } from './support/sceneAddress';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

const MANY = 1_234_567;

/** What the backend may hold, but the sample world doesn't. */
const LONG = {
  user: { uuid: 'ion', firstName: 'Alexandru-Constantin', lastName: 'Văcărescu-Brâncoveanu' },
  'fishingWater.name': 'Acumularea Călmățuiului de Sus',
  ...{ likeCount: MANY, commentCount: MANY, reviewCount: MANY, followerCount: MANY },
};

const { CatchDetailsScene, FishingSpotDetailsScene, FishingWaterDetailsScene } = SceneTag;

test.each([
  ['catches', (catchId: string) => sceneAddress(CatchDetailsScene, { catchId })],
  [
    'fishing_spots',
    (fishingSpotId: string) => sceneAddress(FishingSpotDetailsScene, { fishingSpotId }),
  ],
  [
    'fishing_waters',
    (fishingWaterId: string) => sceneAddress(FishingWaterDetailsScene, { fishingWaterId }),
  ],
])('on a phone 320 wide no text is cut off at the side: %s', async (collection, addressOf) => {
  const { records } = app.server.services;
  const [{ path, id } = { path: '', id: '' }] = records.list(collection);
  records.commit([{ update: path, changes: LONG }]);
  const page = await app.openAs('ana', addressOf(id), { viewport: { width: 320, height: 2000 } });
  // Matches 1234567 as well as 1.234.567. Once it shows, the page has the changed record.
  const count = page.getByText(/1\.?234\.?567/).first();
  await count.waitFor();
  await soon(async () => expect(await page.evaluate(cutTexts)).toEqual([]));
});

/** Runs in the page. What scrolls sideways can be reached, and three dots say that there is more. */
function cutTexts(): string[] {
  const cut: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    if (texts.currentNode.parentElement?.closest('[aria-hidden=true]')) continue;
    const range = document.createRange();
    range.selectNodeContents(texts.currentNode);
    const { left, right, width } = range.getBoundingClientRect();
    // Goes outwards from the text and ends at the first frame that scrolls or shortens with dots.
    // A text without width isn't drawn, so it can't be cut.
    for (let frame = texts.currentNode.parentElement; frame; frame = frame.parentElement) {
      const { overflowX, textOverflow } = getComputedStyle(frame);
      if (width === 0 || textOverflow === 'ellipsis' || /auto|scroll/.test(overflowX)) break;
      const room = frame.getBoundingClientRect();
      // One pixel is forgiven for fractions: in a frame that ends at 320, a text may reach 321,
      // but not 322.
      const isCut = left < room.left - 1 || right > room.right + 1;
      // A frame with visible overflow cuts nothing itself, but one further out still may.
      if (overflowX === 'visible' || !isCut) continue;
      cut.push(range.toString());
      break;
    }
  }
  return cut;
}
