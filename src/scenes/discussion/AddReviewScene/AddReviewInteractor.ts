import { EventManager } from '@/core/EventManager';
import { generateUuid } from '@/core/helpers/identifiers';
import type { SceneTag } from '@/core/SceneTag';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { FormInteractor } from '@/scenes/shared/form/FormInteractor';
import type { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import type { AddReviewModels } from './AddReviewModels';
import { AddReviewWorker } from './AddReviewWorker';

export class AddReviewInteractor extends FormInteractor<AddReviewModels.Details> {
  readonly itemId = generateUuid();
  readonly slots = new PhotoSlots(this, this.router);
  private readonly worker: AddReviewWorker;

  constructor(
    reviewed: RouteParameters[SceneTag.AddReviewScene],
    presenter: FormPresenter<AddReviewModels.Details>,
    router: SceneRouter,
  ) {
    super(presenter, router, { rating: 0, images: [] });
    this.worker = new AddReviewWorker(this.itemId, reviewed);
  }

  protected override isComplete({ rating }: AddReviewModels.Details) {
    return rating > 0;
  }

  protected override async save(details: AddReviewModels.Details) {
    const review = await this.worker.addReview(details);
    const model = new EventManager.Model(this.itemId, review);
    EventManager.instance.sendEvent(EventManager.Event.addReview, model);
  }
}
