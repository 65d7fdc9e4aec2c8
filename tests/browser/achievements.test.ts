import type { Page } from 'playwright-core';
import { SceneTag } from '@/core/SceneTag';
import texts from '@/localization/ro.json';
import { personOf } from '../../local-backend/duties/people';
import { button } from './support/button';
import { sceneAddress } from './support/sceneAddress';
import { scrollBy } from './support/scrollBy';
import { soon } from './support/soon';
import { useSampleApp } from './support/useSampleApp';

const app = useSampleApp();

type Scene = SceneTag.LeaderboardScene | SceneTag.MyBadgesScene | SceneTag.MyExperiencesScene;

const openAs = (name: string, scene: Scene) => app.openAs(name, sceneAddress(scene));

/** The places in sight, one's own at the foot among them, and who has them. */
async function placesOf(page: Page): Promise<[place: number, name: string][]> {
  const rows = await page
    .getByText(/^[\d.]+ puncte de experiență$/)
    .evaluateAll((points) =>
      points.map((text) => text.parentElement?.parentElement?.innerText ?? ''),
    );
  return rows.flatMap((row) => {
    const [name = '', , place] = row.split('\n').filter(Boolean).slice(-3);
    // "20+" is no place yet.
    return Number(place) ? [[Number(place), name]] : [];
  });
}

test('on the leaderboard everybody has one place, also who loses points between two pages', async () => {
  const { records } = app.server.services;
  const page = await openAs('ana', SceneTag.LeaderboardScene);
  await page.getByText('20+', { exact: true }).waitFor();
  records.commit([{ update: 'users/pescar07', changes: { 'experience.pointCount': 2 } }]);

  const names = new Map<number, string>();
  const list = page.getByRole('list').last();
  const count = records.list('users').length;
  await soon(async () => {
    for (const [place, name] of await placesOf(page)) names.set(place, name);
    await scrollBy(list, 400);
    expect(names.has(count)).toBe(true);
  });
  expect([names.size, new Set(names.values()).size]).toEqual([count, count]);
  expect(names.get(3)).toBe('Marius Bălan');
  await page.getByText(texts['Leaderboard.scene.no.more.items.text']).waitFor();
});

describe('badges', () => {
  test('who has no points yet sees what comes first', async () => {
    const page = await openAs('elena', SceneTag.MyBadgesScene);
    await page.getByText('0 puncte de experiență', { exact: true }).waitFor();
    await page.getByText('5 puncte rămase până la nivelul următor').waitFor();
  });

  test('points are won by what can be pressed, but for trips, which can only be asked for', async () => {
    const page = await openAs('ana', SceneTag.MyBadgesScene);
    await button(page, 'Adaugă partidă de pescuit (10p)').click();
    expect(await button(page, 'Adaugă recenzie (10p)').count()).toBe(0);
    await page.getByText(texts['Under.development.functionality.title']).waitFor();
    await button(page, texts['OK.title']).click();
    await button(page, texts['See.history.points.title']).click();
    await page.getByText(texts['My.experiences.scene.title'], { exact: true }).waitFor();
  });
});

test('points that are won elsewhere stand on top of the open history, once', async () => {
  const { records } = app.server.services;
  const page = await openAs('ana', SceneTag.MyExperiencesScene);
  await button(page, /^Ai câștigat 25 puncte!.*Elena Radu/).waitFor();
  const now = new Date();
  const post = { uuid: 'new', type: 'user_post', createdAt: now, updatedAt: now };
  const fields = { ...post, description: 'Fir întins!', user: personOf(records, 'ana') };
  records.commit([{ set: 'user_posts/new', fields }]);
  const award = button(page, /^Ai câștigat 5 puncte!.*Acum$/);
  await award.waitFor();
  expect(await award.count()).toBe(1);
  await award.click();
  await page.getByText('Fir întins!').last().waitFor();
});
