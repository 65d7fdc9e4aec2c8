import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingWater } from '@/data/models/FishingWater';
import { type ListSource, pagesOf } from '../list/ListSource';

/**
 * Waters with one of the words in their name, those with the last word first: it tells which of two
 * hundred lakes "Lacul Vidraru" is.
 */
export function foundWaters(searchedText: string): ListSource<FishingWater> {
  const task = TaskConfigurator.instance.fishingWaterTask();
  const words = searchedText.trim().split(/\s+/);
  return pagesOf(async (page) => {
    const word = words.at(-1);
    const { items, isLast } = await task.searchFishingWaters({ ...page, searchedText: word });
    if (isLast) {
      words.pop();
      task.resetSearchFishingWaters();
    }
    return { items, isLast: words.length === 0 };
  });
}
