import { Feed } from '@/data/models/Feed';
import { Species } from '@/data/models/Species';
import { CatchTask } from '@/data/services/catches/CatchTask';
import { EditCatchWorker } from './EditCatchWorker';

const species = (uuid: string) => Object.assign(new Species(), { uuid });

test('a catch gets back all its species when the first is chosen again after a failed save', async () => {
  const feed = Object.assign(new Feed(), { species: [species('crap'), species('somn')] });
  jest.spyOn(CatchTask.prototype, 'fetchCatch').mockResolvedValue(feed);
  const updateCatch = jest.spyOn(CatchTask.prototype, 'updateCatch');
  const worker = new EditCatchWorker('c1');
  const details = await worker.fetchDetails();
  for (const uuid of ['caras', 'crap']) {
    await worker.updateCatch({ ...details, species: species(uuid) }, false);
  }
  const written = updateCatch.mock.calls.map(([, edit]) => edit(feed).species);
  expect(written).toEqual([[species('caras')], feed.species]);
});
