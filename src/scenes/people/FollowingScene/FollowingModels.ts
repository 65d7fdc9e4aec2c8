import type { FishingWater } from '@/data/models/FishingWater';
import type { User } from '@/data/models/User';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { TabView } from '@/ui/kit/buttons/TabView';
import { FollowingLocalization } from './FollowingLocalization';

export namespace FollowingModels {
  export type Followed = User | FishingWater;

  /** In the order of the tab bar. */
  export enum TabActionType {
    users,
    fishingWaters,
  }

  export class Model extends ListPresenter.Model<Followed> {
    override readonly tabView = new TabView.Model(tabs(), TabActionType.users);
  }

  /** With how many there are of each, where that is known and any. */
  export function tabs(userCount = 0, fishingWaterCount = 0): string[] {
    const texts = FollowingLocalization.instance;
    const title = (count: number, name: string, withCount: (count: string) => string) =>
      count === 0 ? name : withCount(count.toLocaleString());
    return [
      title(userCount, texts.usersTitle, texts.userCount),
      title(fishingWaterCount, texts.fishingWatersTitle, texts.fishingWaterCount),
    ];
  }
}
