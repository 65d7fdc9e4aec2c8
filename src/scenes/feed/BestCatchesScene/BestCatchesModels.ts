import type { Feed } from '@/data/models/Feed';
import { TabView } from '@/ui/kit/buttons/TabView';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { BestCatchesLocalization } from './BestCatchesLocalization';

export namespace BestCatchesModels {
  /** In the order of the tab bar. */
  export enum TabActionType {
    weekly,
    monthly,
  }

  export class Model {
    readonly tabView = new TabView.Model(
      [
        BestCatchesLocalization.instance.weeklyCatchesTitle,
        BestCatchesLocalization.instance.monthlyCatchesTitle,
      ],
      TabActionType.weekly,
    );
    readonly listView = new FlatListView.Model<Feed>();
  }
}
