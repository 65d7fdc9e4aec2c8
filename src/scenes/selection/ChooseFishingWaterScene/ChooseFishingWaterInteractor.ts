import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { SceneTag } from '@/core/SceneTag';
import type { FishingWater } from '@/data/models/FishingWater';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ChoiceInteractor } from '@/scenes/shared/choice/ChoiceInteractor';
import { foundWaters } from '@/scenes/shared/waters/foundWaters';
import type { ChooseFishingWaterPresenter } from './ChooseFishingWaterPresenter';
import { ChooseFishingWaterWorker } from './ChooseFishingWaterWorker';

const { chooseFishingWater: limit } = ApplicationLimits.PaginationLimit;

/** In the order in which they are made. */
enum List {
  all,
  found,
}

export class ChooseFishingWaterInteractor extends ChoiceInteractor<FishingWater> {
  private readonly worker = new ChooseFishingWaterWorker();

  constructor(
    presenter: ChooseFishingWaterPresenter,
    router: SceneRouter,
    protected override readonly question: RouteParameters[SceneTag.ChooseFishingWaterScene],
  ) {
    super(presenter, router, question);
  }

  protected override newLists() {
    return [
      this.hold(this.worker.allWaters(this.question.location), limit),
      this.hold(foundWaters(''), limit),
    ] as const;
  }

  /** Only words that are complete are found. */
  override shouldSearch() {
    this.presenter.presentSearchedText(this.searchedText);
    if (this.searchedText === '') {
      this.shouldSelectTab(List.all);
      return;
    }
    this.lists[List.found]?.restart(foundWaters(this.searchedText));
    this.shouldSelectTab(List.found);
  }
}
