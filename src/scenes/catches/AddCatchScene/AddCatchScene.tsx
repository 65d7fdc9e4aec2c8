import { SceneTag } from '@/core/SceneTag';
import { FormModel } from '@/scenes/shared/form/FormModel';
import { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { placeIn } from '@/scenes/shared/form/placeIn';
import { PlaceRow } from '@/scenes/shared/form/PlaceRow';
import { newBar } from '@/scenes/shared/PushedScene';
import { LocationVisibilityView } from '@/ui/kit/forms/LocationVisibilityView';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { CatchFormModels } from '../shared/form/CatchFormModels';
import { CatchFormScene } from '../shared/form/CatchFormScene';
import { AddCatchInteractor } from './AddCatchInteractor';
import { AddCatchLocalization } from './AddCatchLocalization';
import type { AddCatchModels } from './AddCatchModels';

/** Records a fish: its photos, its species, where it was caught. */
export class AddCatchScene extends CatchFormScene<SceneTag.AddCatchScene, AddCatchModels.Details> {
  static readonly TAG = SceneTag.AddCatchScene;
  static readonly Model = FormModel<AddCatchModels.Details>;

  protected readonly texts = AddCatchLocalization.form;
  protected readonly bar = newBar(this.texts.title);
  protected readonly interactor = new AddCatchInteractor(
    new FormPresenter(this.props.model),
    this.router,
    {
      ...CatchFormModels.nothing(),
      isPersonalRecord: this.props.route.params.isPersonalRecord ?? false,
      isLocationVisible: true,
    },
  );

  protected override renderRows(details: AddCatchModels.Details) {
    const { place } = this.interactor;
    return (
      <>
        {super.renderRows(details)}
        <RowGroup>
          <PlaceRow
            {...placeIn(details)}
            placeholder={AddCatchLocalization.instance.chooseFishingWaterPlaceholder}
            place={place}
          />
          <LocationVisibilityView
            isLocationVisible={details.isLocationVisible}
            onChange={place.shouldUpdateVisibility}
          />
        </RowGroup>
      </>
    );
  }
}
