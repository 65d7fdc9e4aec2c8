import { draw, tell, viewsNamed, viewWith } from './support/screen';
import { Text } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { redraw } from '@/ui/kit/base/redraw';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { settle } from './support/settle';

/** Far below all rows. A phone scrolls the list by as much as this view moves. */
const mark = () => viewsNamed(/View$/).find(({ props }) => Number(props?.top) > 500_000);

async function scrollTo(y: number) {
  const list = viewWith('scrollEventThrottle');
  if (!list) throw new Error('There is no list.');
  await tell(list, 'topScroll', {
    contentOffset: { x: 0, y },
    contentSize: { width: 393, height: 20_000 },
    layoutMeasurement: { width: 393, height: 400 },
  });
}

test('new rows push the others down at the top, and leave reading alone further below', async () => {
  const rows = Array.from({ length: 50 }, (_, index) => String(index));
  const model = fill(new FlatListView.Model<string>(), { displayedItems: rows });
  await draw(
    <FlatListView model={model} keyOf={(row) => row} renderCell={(row) => <Text>{row}</Text>} />,
  );
  const first = mark();
  const moved = () => Number(mark()?.props?.top) - Number(first?.props?.top);
  const add = async (row: string) => {
    redraw(model, { displayedItems: [row, ...model.displayedItems] });
    await settle();
  };
  await scrollTo(8);
  await scrollTo(0);
  await add('at the top');
  await scrollTo(8);
  expect(moved()).toBe(0);
  // Had it gone meanwhile, an iPhone would take another view for it, and scroll far away.
  expect(mark()?.handle).toBe(first?.handle);

  await scrollTo(1000);
  await add('above');
  expect(moved()).toBe(400);
});
