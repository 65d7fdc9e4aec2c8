/*
 * Puts together the list page of a water's closed periods: texts, presenter, interactor and cell.
 * The interactor loads the list and reports to the presenter, which works on the scene's model,
 * and the scene asks that same presenter for the model of each row.
 */
import { SceneTag } from '@/core/SceneTag';
import type { Schedule } from '@/data/models/Schedule';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import { WaterInfoScene } from '../shared/WaterInfoScene';
import { FishingWaterInactivePeriodsCell } from './FishingWaterInactivePeriodsCell';
import { FishingWaterInactivePeriodsInteractor } from './FishingWaterInactivePeriodsInteractor';
import { FishingWaterInactivePeriodsLocalization } from './FishingWaterInactivePeriodsLocalization';
import { FishingWaterInactivePeriodsPresenter } from './FishingWaterInactivePeriodsPresenter';

const { title, noItemsText } = FishingWaterInactivePeriodsLocalization.instance;

/** When a fishing water is closed. */
export class FishingWaterInactivePeriodsScene extends WaterInfoScene<
  SceneTag.FishingWaterInactivePeriodsScene,
  Schedule.Inactivity
> {
  static readonly TAG = SceneTag.FishingWaterInactivePeriodsScene;
  static readonly Model = ListPresenter.Model<Schedule.Inactivity>;

  protected readonly bar = newBar(title);
  protected override readonly noItemsText = noItemsText;
  /**
   * Has to stand before the interactor, which receives it: fields are set in the order they are
   * written.
   */
  private readonly presenter = new FishingWaterInactivePeriodsPresenter(this.props.model);
  protected readonly interactor = new FishingWaterInactivePeriodsInteractor(
    this.props.route.params.fishingWaterId,
    this.presenter,
    this.router,
  );

  /**
   * The list holds periods and not cell models, so the presenter is asked for the model that
   * belongs to this period.
   */
  protected override renderRow(period: Schedule.Inactivity) {
    return <FishingWaterInactivePeriodsCell model={this.presenter.cell(period)} />;
  }
}
