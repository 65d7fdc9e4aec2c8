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
  const lastWord = words.pop();
  const searches = words.length > 0 ? [lastWord, words.join(' ')] : [lastWord];
  return pagesOf(async (page) => {
    const [text] = searches;
    const { items, isLast } = await task.foundWaters.fetchPage({ ...page, searchedText: text });
    if (isLast) {
      searches.shift();
      task.foundWaters.reset();
    }
    return { items, isLast: searches.length === 0 };
  });
}
