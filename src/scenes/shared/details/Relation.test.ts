import { SceneRouter } from '@/navigation/SceneRouter';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { Relation } from './Relation';

const question = { title: '', message: '' };

async function openPage(name: string) {
  const onChange = jest.fn();
  const kind = {
    name,
    fetchExists: () => Promise.resolve(false),
    begin: () => Promise.resolve(),
    end: () => Promise.resolve(),
    endQuestion: question,
  };
  const relation = new Relation(new SceneRouter({ props: recordNavigation() }), kind, onChange);
  await relation.find();
  return { relation, onChange };
}

test('who is followed is followed on every page that tells of them', async () => {
  const below = await openPage('follow ion');
  const other = await openPage('follow mihai');
  const above = await openPage('follow ion');
  above.relation.shouldChange();
  above.relation.close();
  await new Promise(setImmediate);
  expect(below.relation.exists).toBe(true);
  expect(below.onChange).toHaveBeenCalled();
  expect(other.relation.exists).toBe(false);
  for (const { relation } of [below, other]) relation.close();
});
