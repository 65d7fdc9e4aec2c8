import { ApplicationLimits } from '@/core/ApplicationLimits';
import { LocationManager } from '@/core/managers/LocationManager';
import { OperationError } from '@/core/OperationError';
import type { SceneTag } from '@/core/SceneTag';
import { determineClosestDistanceFromLocationToGeoJSON } from '@/data/local/closestDistance';
import type { FishingWater } from '@/data/models/FishingWater';
import { Location } from '@/data/models/Location';
import { Region } from '@/data/models/Region';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { SceneInteractor } from '@/scenes/shared/SceneInteractor';
import { SecondTry } from '@/scenes/shared/SecondTry';
import type { ChooseLocationModels } from './ChooseLocationModels';
import type { ChooseLocationPresenter } from './ChooseLocationPresenter';
import { ChooseLocationWorker } from './ChooseLocationWorker';

const { defaultRegion, recommendedDistance } = ApplicationLimits.Map;

export class ChooseLocationInteractor extends SceneInteractor<ChooseLocationPresenter> {
  private readonly worker = new ChooseLocationWorker();
  private choice: ChooseLocationModels.Choice = { isSearching: false };
  private readonly secondTry = new SecondTry(this.lifetime);

  constructor(
    private readonly asked: RouteParameters[SceneTag.ChooseLocationScene],
    presenter: ChooseLocationPresenter,
    router: SceneRouter,
  ) {
    super(presenter, router);
  }

  override shouldSetupScene() {
    const { location, region } = this.asked;
    this.presenter.presentRegion(region ?? defaultRegion);
    if (location && region) return this.lookAtAsked({ location, region });
    this.change({});
    void this.lookAtUser();
  }

  /** The user has moved the map: from now on only what lies there counts. */
  shouldUpdateLocation(region: Region) {
    this.lookAround(region);
  }

  shouldSelectFishingWater() {
    if (this.choice.found) this.change({ selected: 'fishingWater' });
  }

  shouldSelectUnknown() {
    this.change({ selected: 'unknown' });
  }

  shouldChooseLocation() {
    const { place, found, selected } = this.choice;
    const fishingWater = selected === 'fishingWater' ? found?.fishingWater : undefined;
    if (!place || !(fishingWater || selected === 'unknown')) return;
    this.asked.reply?.send({ ...place, fishingWater });
    this.router.dismissScene();
  }

  /** Without the device's position the user moves the map there. */
  private async lookAtUser() {
    const location = await new LocationManager().fetchUserLocation().catch(() => undefined);
    if (!location || this.choice.place || this.lifetime.hasEnded) return;
    const region = Region.around(location);
    this.presenter.presentRegion(region);
    this.lookAtAsked({ location, region });
  }

  // The water there

  /** A water that was chosen before stays so, however far away it is, and an unknown one, too. */
  private lookAtAsked(place: ChooseLocationModels.Place) {
    const { fishingWaterId } = this.asked;
    if (fishingWaterId) {
      void this.lookAt(place, () => this.worker.fetchFishingWater(fishingWaterId), 'fishingWater');
    } else {
      this.lookAround(place.region, fishingWaterId === null ? 'unknown' : undefined);
    }
  }

  private lookAround(region: Region, selected?: ChooseLocationModels.Choice['selected']) {
    const location = new Location(region.latitude, region.longitude);
    const fetchClosest = () => this.worker.fetchClosestFishingWater(location);
    void this.lookAt({ location, region }, fetchClosest, selected);
  }

  private async lookAt(
    place: ChooseLocationModels.Place,
    fetchFishingWater: () => Promise<FishingWater | undefined>,
    selected?: ChooseLocationModels.Choice['selected'],
  ) {
    this.secondTry.forget();
    this.choice = { place, selected, isSearching: true };
    this.presenter.presentLocation(place.location);
    this.presenter.presentChoice(this.choice);
    try {
      const fishingWater = await fetchFishingWater();
      if (place !== this.choice.place) return;
      const found = fishingWater && foundWater(fishingWater, place.location);
      // Whoever has chosen meanwhile keeps the choice.
      const { selected = found?.isRecommended ? 'fishingWater' : 'unknown' } = this.choice;
      this.presenter.presentOutline(fishingWater);
      this.change({ isSearching: false, found, selected: found ? selected : 'unknown' });
    } catch (error) {
      if (place !== this.choice.place) return;
      this.presenter.presentOutline(undefined);
      this.change({ isSearching: false, error: OperationError.fromError(error) });
      this.secondTry.wait(() => void this.lookAt(place, fetchFishingWater, this.choice.selected));
    }
  }

  private change(changes: Partial<ChooseLocationModels.Choice>) {
    this.choice = { ...this.choice, ...changes };
    this.presenter.presentChoice(this.choice);
  }
}

function foundWater(fishingWater: FishingWater, location: Location) {
  const distance = determineClosestDistanceFromLocationToGeoJSON(location, fishingWater.geoJSON);
  const isRecommended = distance !== undefined && distance < recommendedDistance;
  return { fishingWater, distance, isRecommended };
}
