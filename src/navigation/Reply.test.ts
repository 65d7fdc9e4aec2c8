import { FishingWatersSort } from '@/core/FishingWatersSort';
import { recordNavigation } from '../../tests/support/recordNavigation';
import { NavigationManager } from './NavigationManager';

const { closest, rating } = FishingWatersSort;

test('the answer reaches the screen that asked, as long as it is open', () => {
  const heard: unknown[] = [];
  /** Opens a screen, which asks at once. */
  const ask = (name: string) => {
    const { navigation, opened } = recordNavigation();
    const router = new NavigationManager(navigation);
    router.navigateToSortFishingWaters(closest, (sort) => heard.push([name, sort]));
    const [, question] = opened[0] ?? [];
    return { router, answer: () => Object(question).reply.send(rating) };
  };
  const [below, above] = [ask('below'), ask('above')];
  above.answer();
  above.router.lifetime.end();
  above.answer();
  below.answer();
  expect(heard).toEqual([
    ['above', rating],
    ['below', rating],
  ]);
});
