/*
 * Puts the schedule list together: the interactor loads the schedule and hands it to the
 * presenter, the presenter makes a cell model of it, and renderCell draws that model. The button
 * in the cell leads back to the interactor, which opens the inactive periods.
 */
import { SceneTag } from '@/core/SceneTag';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { newBar } from '@/scenes/shared/PushedScene';
import type { WaterInfoWorker } from '../shared/WaterInfoWorker';
import { FishingWaterScheduleCell } from './FishingWaterScheduleCell';
import { FishingWaterScheduleInteractor } from './FishingWaterScheduleInteractor';
import { FishingWaterScheduleLocalization } from './FishingWaterScheduleLocalization';
import { FishingWaterSchedulePresenter } from './FishingWaterSchedulePresenter';

type ListedSchedule = WaterInfoWorker.ListedSchedule;

/** When a fishing water is open. */
export class FishingWaterScheduleScene extends ListScene<
  SceneTag.FishingWaterScheduleScene,
  ListedSchedule
> {
  static readonly TAG = SceneTag.FishingWaterScheduleScene;
  static readonly Model = ListPresenter.Model<ListedSchedule>;

  protected readonly bar = newBar(FishingWaterScheduleLocalization.instance.title);
  /**
   * Fields are set from top to bottom, and the interactor below takes this presenter, so it has to
   * be declared first.
   */
  private readonly presenter = new FishingWaterSchedulePresenter(this.props.model);
  protected readonly interactor = new FishingWaterScheduleInteractor(
    this.props.route.params.fishingWaterId,
    this.presenter,
    this.router,
  );
  /**
   * One function for the life of the scene, so the cell doesn't get a new callback with each
   * render.
   */
  private readonly openInactivePeriods = () => this.interactor.shouldOpenInactivePeriods();

  protected override renderCell(schedule: ListedSchedule) {
    return (
      <FishingWaterScheduleCell
        model={this.presenter.cell(schedule)}
        onPressInactivePeriods={this.openInactivePeriods}
      />
    );
  }
}
