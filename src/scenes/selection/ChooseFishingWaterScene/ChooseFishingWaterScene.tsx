import { SceneTag } from '@/core/SceneTag';
import type { FishingWater } from '@/data/models/FishingWater';
import { ChoiceModel } from '@/scenes/shared/choice/ChoiceModel';
import { ChoiceScene } from '@/scenes/shared/choice/ChoiceScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { ChooseFishingWaterInteractor } from './ChooseFishingWaterInteractor';
import { ChooseFishingWaterLocalization } from './ChooseFishingWaterLocalization';
import { ChooseFishingWaterPresenter } from './ChooseFishingWaterPresenter';

const texts = ChooseFishingWaterLocalization.instance;

/** Finds a water by its name, or among the closest ones. */
export class ChooseFishingWaterScene extends ChoiceScene<
  SceneTag.ChooseFishingWaterScene,
  FishingWater
> {
  static readonly TAG = SceneTag.ChooseFishingWaterScene;
  static readonly Model = ChoiceModel<FishingWater>;

  protected readonly bar = newBar(texts.title);
  protected readonly texts = texts;
  protected override readonly search = { autoCapitalize: 'none', autoFocus: true } as const;
  protected readonly presenter = new ChooseFishingWaterPresenter(this.props.model);
  protected readonly interactor = new ChooseFishingWaterInteractor(
    this.presenter,
    this.router,
    this.props.route.params,
  );
}
