import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { SceneTag } from '@/core/SceneTag';
import type { Bounds } from '@/data/models/Bounds';
import type { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { WaterMapInteractor } from '../shared/WaterMapInteractor';
import type { WaterMapModels } from '../shared/WaterMapModels';
import type { FishingWatersMapModels } from './FishingWatersMapModels';
import type { FishingWatersMapPresenter } from './FishingWatersMapPresenter';
import { FishingWatersMapWorker } from './FishingWatersMapWorker';

const { defaultRegion } = ApplicationLimits.Map;

export class FishingWatersMapInteractor extends WaterMapInteractor<FishingWatersMapPresenter> {
  private readonly worker = new FishingWatersMapWorker();
  private counties: County[] = [];
  private county: County | undefined;
  private waters: FishingWater[] = [];

  constructor(
    private readonly asked: RouteParameters[SceneTag.FishingWatersMapScene],
    presenter: FishingWatersMapPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  override shouldSetupScene() {
    const { selectedCountyId, isPrivate } = this.asked;
    this.presenter.presentRegion(defaultRegion);
    this.present();
    if (selectedCountyId) {
      void this.read(
        () => this.worker.fetchCounty(selectedCountyId),
        (county) => this.openCounty(county),
      );
    } else if (isPrivate) {
      this.readWaters();
    } else {
      void this.read(
        () => this.worker.fetchCounties(),
        (counties) => {
          this.counties = counties;
          this.present();
        },
      );
    }
  }

  override shouldSelect(id: string) {
    const county = this.county ? undefined : this.counties.find(({ uuid }) => uuid === id);
    const water = this.waters.find(({ uuid }) => uuid === id);
    if (county) this.openCounty(county);
    else if (water && water !== this.fishingWater) this.openWater(water, id);
    else super.shouldSelect(id);
  }

  shouldPressChip(chip: FishingWatersMapModels.Chip) {
    switch (chip) {
      case 'county':
        return this.showCounties();
      case 'fishingWater':
        return this.showWaters();
      case 'catches':
      case 'fishingSpots':
        return this.shouldSwitch(chip);
      case 'fishingWaters':
    }
  }

  protected override find(id: string): WaterMapModels.Entity | undefined {
    const { fishingWater } = this;
    if (id !== fishingWater?.uuid) return super.find(id);
    // Until its document is there, a card could tell nothing of it.
    return fishingWater.name ? fishingWater : undefined;
  }

  protected override present() {
    const { counties, county, waters } = this;
    this.presenter.presentShown({ ...this.shown(), counties, county, waters });
  }

  // From the country into a water, and back

  private showCounties() {
    this.leaveWater();
    this.county = undefined;
    this.waters = [];
    this.moveTo(undefined);
  }

  private openCounty(county: County) {
    this.leaveWater();
    this.county = county;
    this.waters = [];
    this.moveTo(county.bounds);
    this.readWaters();
  }

  private showWaters() {
    this.leaveWater();
    this.moveTo(this.county?.bounds);
  }

  private readWaters() {
    void this.read(
      () => this.worker.fetchOutlines(this.asked.isPrivate, this.county),
      (waters) => {
        this.waters = waters;
        this.present();
      },
    );
  }

  private openWater(water: FishingWater, id: string) {
    this.leaveWater();
    this.fishingWater = water;
    this.selected = water;
    this.moveTo(water.bounds);
    this.openItems(id);
    void this.read(
      () => this.worker.fetchFishingWater(id),
      (details) => {
        // The outline is only here.
        FishingWater.update(water, details);
        this.present();
        if (this.selected !== water) return;
        this.presenter.presentCard(water);
        if (!this.isMovedByUser) this.presenter.presentAboveCard(water);
      },
    );
  }

  private leaveWater() {
    this.forget();
    this.fishingWater = undefined;
    this.selected = undefined;
    this.showsCatches = true;
    this.showsFishingSpots = true;
    this.presenter.presentCard(undefined);
  }

  private moveTo(bounds: Bounds | undefined) {
    this.isMovedByUser = false;
    if (bounds) this.presenter.presentBounds(bounds);
    else this.presenter.presentRegion(defaultRegion);
    this.present();
  }
}
