import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { SceneTag } from '@/core/SceneTag';
import type { FishingWater } from '@/data/models/FishingWater';
import { Region } from '@/data/models/Region';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { WaterMapInteractor } from '../shared/WaterMapInteractor';
import type { FishingWaterMapPresenter } from './FishingWaterMapPresenter';
import { FishingWaterMapWorker } from './FishingWaterMapWorker';

const { defaultRegion } = ApplicationLimits.Map;

export class FishingWaterMapInteractor extends WaterMapInteractor<FishingWaterMapPresenter> {
  private readonly worker = new FishingWaterMapWorker();
  /** What the map was opened for, until it is selected. */
  private wantedId: string | undefined;

  constructor(
    private readonly asked: RouteParameters[SceneTag.FishingWaterMapScene],
    presenter: FishingWaterMapPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
    this.showsCatches = asked.showCatches ?? true;
    this.showsFishingSpots = asked.showFishingSpots ?? true;
    this.wantedId = asked.catchId ?? asked.fishingSpotId;
  }

  override shouldSetupScene() {
    this.presenter.presentRegion(defaultRegion);
    this.present();
    const { fishingWaterId } = this.asked;
    void this.read(
      () => this.worker.fetchFishingWater(fishingWaterId),
      (water) => this.open(water),
    );
    this.openItems(fishingWaterId);
  }

  override shouldSelect(id: string) {
    // The user has chosen something else meanwhile.
    this.wantedId = undefined;
    super.shouldSelect(id);
  }

  protected override present() {
    this.presenter.presentShown(this.shown());
  }

  private open(fishingWater: FishingWater) {
    this.fishingWater = fishingWater;
    this.presenter.presentTitle(fishingWater.name);
    if (fishingWater.bounds) this.presenter.presentBounds(fishingWater.bounds);
    this.itemsDidChange();
  }

  protected override itemsDidChange() {
    // Pins that come first wait for the map to be where they are.
    if (!this.fishingWater) return;
    super.itemsDidChange();
    const wanted = this.wantedId && this.find(this.wantedId);
    if (!wanted || !('location' in wanted) || !wanted.location) return;
    this.wantedId = undefined;
    if (!this.isMovedByUser) this.presenter.presentRegion(Region.around(wanted.location));
    this.select(wanted);
  }
}
