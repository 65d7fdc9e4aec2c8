import type { SceneRouter } from '@/navigation/SceneRouter';
import type { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import { FishingSpotFormInteractor } from '../shared/form/FishingSpotFormInteractor';
import { FishingSpotFormModels } from '../shared/form/FishingSpotFormModels';
import { EditFishingSpotLocalization } from './EditFishingSpotLocalization';
import { EditFishingSpotWorker } from './EditFishingSpotWorker';

export class EditFishingSpotInteractor extends FishingSpotFormInteractor<FishingSpotFormModels.Details> {
  protected readonly texts = EditFishingSpotLocalization.form;
  readonly slots = new PhotoSlots(this, this.router);
  private readonly worker: EditFishingSpotWorker;

  constructor(
    presenter: FormPresenter<FishingSpotFormModels.Details>,
    router: SceneRouter,
    readonly itemId: string,
  ) {
    super(presenter, router, FishingSpotFormModels.nothing);
    this.worker = new EditFishingSpotWorker(itemId);
  }

  protected override fetchDetails() {
    return this.worker.fetchDetails();
  }

  protected override save(details: FishingSpotFormModels.Details, isRetry: boolean) {
    return this.worker.updateFishingSpot(details, isRetry);
  }
}
