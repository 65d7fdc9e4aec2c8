import { SceneTag } from '@/core/SceneTag';
import type { WaterMapModels } from '../shared/WaterMapModels';
import { WaterMapScene } from '../shared/WaterMapScene';
import { FishingWaterMapInteractor } from './FishingWaterMapInteractor';
import { FishingWaterMapModels } from './FishingWaterMapModels';
import { FishingWaterMapPresenter } from './FishingWaterMapPresenter';

/** One water, with the places of its catches and fishing spots. */
export class FishingWaterMapScene extends WaterMapScene<
  SceneTag.FishingWaterMapScene,
  FishingWaterMapModels.Model
> {
  static readonly TAG = SceneTag.FishingWaterMapScene;
  static readonly Model = FishingWaterMapModels.Model;

  protected readonly bar = this.props.model.bar;
  protected readonly interactor = new FishingWaterMapInteractor(
    this.props.route.params,
    new FishingWaterMapPresenter(this.props.model),
    this.router,
  );

  protected override shouldPressChip(type: WaterMapModels.ItemsChip) {
    this.interactor.shouldSwitch(type);
  }
}
