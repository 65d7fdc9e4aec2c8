/*
 * Lets the user choose between all fishing waters and the private ones. The model brings the two
 * options, while the shared options scene and interactor do the showing and the choosing; this
 * class only ties them to its route and title.
 */
import type { FishingWatersFilter } from '@/core/FishingWatersFilter';
import { SceneTag } from '@/core/SceneTag';
import { newBar } from '@/scenes/shared/PushedScene';
import { OptionsInteractor } from '../shared/OptionsInteractor';
import { OptionsScene } from '../shared/OptionsScene';
import { FilterFishingWatersLocalization } from './FilterFishingWatersLocalization';
import { FilterFishingWatersModels } from './FilterFishingWatersModels';

/** Whether all waters show, or the private ones only. */
export class FilterFishingWatersScene extends OptionsScene<
  SceneTag.FilterFishingWatersScene,
  FishingWatersFilter
> {
  static readonly TAG = SceneTag.FilterFishingWatersScene;
  static readonly Model = FilterFishingWatersModels.Model;

  protected readonly bar = newBar(FilterFishingWatersLocalization.instance.title);
  /**
   * The shared interactor fits any options model, so none is written for this filter. `type` and
   * `reply` are taken from the route once, when the scene is created.
   */
  protected readonly interactor = new OptionsInteractor(
    this.props.model,
    this.router,
    this.props.route.params.type,
    this.props.route.params.reply,
  );
}
