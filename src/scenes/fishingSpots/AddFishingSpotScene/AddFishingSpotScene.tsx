import { SceneTag } from '@/core/SceneTag';
import { FormModel } from '@/scenes/shared/form/FormModel';
import { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { placeIn } from '@/scenes/shared/form/placeIn';
import { PlaceRow } from '@/scenes/shared/form/PlaceRow';
import { newBar } from '@/scenes/shared/PushedScene';
import { LocationVisibilityView } from '@/ui/kit/forms/LocationVisibilityView';
import { TextView } from '@/ui/kit/text/TextView';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { FishingSpotFormModels } from '../shared/form/FishingSpotFormModels';
import { FishingSpotFormScene } from '../shared/form/FishingSpotFormScene';
import { AddFishingSpotInteractor } from './AddFishingSpotInteractor';
import { AddFishingSpotLocalization } from './AddFishingSpotLocalization';
import type { AddFishingSpotModels } from './AddFishingSpotModels';
import { AddFishingSpotStyle } from './AddFishingSpotStyle';

const { chooseFishingWaterPlaceholder, disclaimerText } = AddFishingSpotLocalization.instance;
const { disclaimerStyle, layout } = AddFishingSpotStyle.instance;

/** Marks a good place to fish, for everybody or for oneself. */
export class AddFishingSpotScene extends FishingSpotFormScene<
  SceneTag.AddFishingSpotScene,
  AddFishingSpotModels.Details
> {
  static readonly TAG = SceneTag.AddFishingSpotScene;
  static readonly Model = FormModel<AddFishingSpotModels.Details>;

  protected readonly texts = AddFishingSpotLocalization.form;
  protected readonly bar = newBar(this.texts.title);
  protected readonly interactor = new AddFishingSpotInteractor(
    new FormPresenter(this.props.model),
    this.router,
    { ...FishingSpotFormModels.nothing, isLocationVisible: true },
  );

  protected override renderRows(details: AddFishingSpotModels.Details) {
    const { place } = this.interactor;
    const isPrivate = details.fishingWater?.isPrivate ?? false;
    return (
      <>
        {super.renderRows(details)}
        <RowGroup>
          <PlaceRow
            {...placeIn(details)}
            placeholder={chooseFishingWaterPlaceholder}
            place={place}
          />
          <LocationVisibilityView
            isLocationVisible={details.isLocationVisible}
            isDisabled={isPrivate}
            onChange={place.shouldUpdateVisibility}
          />
          {isPrivate && (
            <TextView style={[layout.disclaimer, disclaimerStyle]}>{disclaimerText}</TextView>
          )}
        </RowGroup>
      </>
    );
  }
}
