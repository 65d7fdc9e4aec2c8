import type { SceneRouter } from '@/navigation/SceneRouter';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListInteractor } from '@/scenes/shared/list/ListInteractor';
import type { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { WaterInfoWorker } from './WaterInfoWorker';

/** The logic of a page that lists something about one fishing water. */
export abstract class WaterInfoInteractor<Item extends HeldList.Item> extends ListInteractor<Item> {
  protected readonly worker: WaterInfoWorker;

  constructor(
    protected readonly fishingWaterId: string,
    presenter: ListPresenter<Item>,
    router: SceneRouter,
  ) {
    super(presenter, router);
    this.worker = new WaterInfoWorker(fishingWaterId);
  }
}
