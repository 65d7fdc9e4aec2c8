import type { FishingWatersSort } from '@/core/FishingWatersSort';
import { SceneTag } from '@/core/SceneTag';
import { newBar } from '@/scenes/shared/PushedScene';
import { OptionsInteractor } from '../shared/OptionsInteractor';
import { OptionsScene } from '../shared/OptionsScene';
import { SortFishingWatersLocalization } from './SortFishingWatersLocalization';
import { SortFishingWatersModels } from './SortFishingWatersModels';

/** In which order the public waters stand. */
export class SortFishingWatersScene extends OptionsScene<
  SceneTag.SortFishingWatersScene,
  FishingWatersSort
> {
  static readonly TAG = SceneTag.SortFishingWatersScene;
  static readonly Model = SortFishingWatersModels.Model;

  protected readonly bar = newBar(SortFishingWatersLocalization.instance.title);
  protected readonly interactor = new OptionsInteractor(
    this.props.model,
    this.router,
    this.props.route.params.type,
    this.props.route.params.reply,
  );
}
