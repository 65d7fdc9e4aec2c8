import { SceneTag } from '@/core/SceneTag';
import { newBar } from '@/scenes/shared/PushedScene';
import { WaterMapScene } from '../shared/WaterMapScene';
import { CountyNameView } from './CountyNameView';
import { FishingWatersMapInteractor } from './FishingWatersMapInteractor';
import { FishingWatersMapLocalization } from './FishingWatersMapLocalization';
import { FishingWatersMapModels } from './FishingWatersMapModels';
import { FishingWatersMapPresenter } from './FishingWatersMapPresenter';
import { labelsWithRoom } from './labelsWithRoom';

/** The way to a water by map: from the country to a county, and on to what was caught where. */
export class FishingWatersMapScene extends WaterMapScene<
  SceneTag.FishingWatersMapScene,
  FishingWatersMapModels.Model,
  FishingWatersMapModels.Chip,
  FishingWatersMapModels.Layers
> {
  static readonly TAG = SceneTag.FishingWatersMapScene;
  static readonly Model = FishingWatersMapModels.Model;

  protected readonly bar = newBar(FishingWatersMapLocalization.instance.title);
  protected readonly interactor = new FishingWatersMapInteractor(
    this.props.route.params,
    new FishingWatersMapPresenter(this.props.model, this.props.route.params),
    this.router,
  );

  protected override shouldPressChip(type: FishingWatersMapModels.Chip) {
    this.interactor.shouldPressChip(type);
  }

  protected override renderNames(
    { names }: FishingWatersMapModels.Layers,
    pointsPerDegree: number,
  ) {
    return labelsWithRoom(names, pointsPerDegree).map((label) => (
      // Apple's map would go on laying a shorter name out like the longer one.
      <CountyNameView key={`name ${label.id} ${label.text}`} {...label} onPress={this.onSelect} />
    ));
  }
}
