import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Feed } from '@/data/models/Feed';
import type { FishingWaterCatches, UserCatches } from '@/data/services/catches/CatchService';
import { type ListSource, sourceOf } from '@/scenes/shared/list/ListSource';

export function userCatches(owner: UserCatches): ListSource<Feed> {
  return sourceOf(TaskConfigurator.instance.catchTask().userCatches, owner);
}

export function waterCatches(owner: FishingWaterCatches): ListSource<Feed> {
  return sourceOf(TaskConfigurator.instance.catchTask().waterCatches, owner);
}
