/*
 * Puts together the list page of a water's regulations. Unlike the inactive periods page it draws
 * no rows itself, but leaves that to the base scene for links.
 */
import { SceneTag } from '@/core/SceneTag';
import type { Regulation } from '@/data/models/Regulation';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import { WaterLinksScene } from '../shared/WaterLinksScene';
import { FishingWaterRegulationsInteractor } from './FishingWaterRegulationsInteractor';
import { FishingWaterRegulationsLocalization } from './FishingWaterRegulationsLocalization';
import { FishingWaterRegulationsPresenter } from './FishingWaterRegulationsPresenter';

const { title, noItemsText } = FishingWaterRegulationsLocalization.instance;

/** The rules of a fishing water. */
export class FishingWaterRegulationsScene extends WaterLinksScene<
  SceneTag.FishingWaterRegulationsScene,
  Regulation
> {
  static readonly TAG = SceneTag.FishingWaterRegulationsScene;
  static readonly Model = ListPresenter.Model<Regulation>;

  protected readonly bar = newBar(title);
  protected override readonly noItemsText = noItemsText;
  /**
   * Protected and not private, so that the base scene can reach it too. It must stay above the
   * interactor, whose initializer reads it.
   */
  protected readonly presenter = new FishingWaterRegulationsPresenter(this.props.model);
  protected readonly interactor = new FishingWaterRegulationsInteractor(
    this.props.route.params.fishingWaterId,
    this.presenter,
    this.router,
  );
}
