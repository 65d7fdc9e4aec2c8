import { SceneTag } from '@/core/SceneTag';
import { FormModel } from '@/scenes/shared/form/FormModel';
import { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import type { FishingSpotFormModels } from '../shared/form/FishingSpotFormModels';
import { FishingSpotFormScene } from '../shared/form/FishingSpotFormScene';
import { EditFishingSpotInteractor } from './EditFishingSpotInteractor';
import { EditFishingSpotLocalization } from './EditFishingSpotLocalization';

/** Changes what is shown and told of a fishing spot. Its place stays. */
export class EditFishingSpotScene extends FishingSpotFormScene<
  SceneTag.EditFishingSpotScene,
  FishingSpotFormModels.Details
> {
  static readonly TAG = SceneTag.EditFishingSpotScene;
  static readonly Model = FormModel<FishingSpotFormModels.Details>;

  protected readonly texts = EditFishingSpotLocalization.form;
  protected readonly bar = newBar(this.texts.title);
  protected readonly interactor = new EditFishingSpotInteractor(
    new FormPresenter(this.props.model),
    this.router,
    this.props.route.params.fishingSpotId,
  );
}
