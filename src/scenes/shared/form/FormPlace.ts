import type { FishingWater } from '@/data/models/FishingWater';
import type { Image } from '@/data/models/Image';
import type { Location } from '@/data/models/Location';
import { Region } from '@/data/models/Region';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { SecondTry } from '@/scenes/shared/SecondTry';
import { FormPlaceWorker } from './FormPlaceWorker';

/** Where something was: as the photos tell, with the water there, or as the user chose it. */
export class FormPlace {
  private readonly worker = new FormPlaceWorker();
  private search: Promise<FishingWater | undefined> | undefined;
  /** From then on neither a photo nor a late answer changes anything. */
  private isChosenByHand = false;
  private readonly secondTry: SecondTry;

  constructor(
    private readonly form: FormPlace.Form,
    private readonly router: SceneRouter,
  ) {
    this.secondTry = new SecondTry(router.lifetime);
  }

  /** What a water, or none, means for the form. */
  protected detailsAt(fishingWater: FishingWater | undefined): Partial<FormPlace.Details> {
    return { fishingWater };
  }

  // By hand

  readonly shouldChooseLocation = () => {
    const { fishingWater, location, region } = this.form.details;
    const fishingWaterId = fishingWater?.uuid ?? (this.isChosenByHand ? null : undefined);
    this.router.navigateToChooseLocation({ fishingWaterId, location, region }, (chosen) => {
      this.isChosenByHand = true;
      this.form.change({ ...chosen, ...this.detailsAt(chosen.fishingWater) });
    });
  };

  readonly shouldUpdateVisibility = (isLocationVisible: boolean) =>
    this.form.change({ isLocationVisible });

  // From photos

  shouldTakeFrom(photos: readonly Image[]) {
    const location = photos.find((photo) => photo.location)?.location;
    if (location && !this.form.details.location) {
      this.form.learn({ location, region: Region.around(location) });
    }
    this.showWater();
  }

  /** Without a connection the water stays unknown until there is one, or the form is saved. */
  private showWater() {
    this.findWater().catch(() => this.secondTry.wait(() => this.showWater()));
  }

  /** The details to be saved, with the water that may still be looked for. */
  async complete<Details extends FormPlace.Details>(details: Details): Promise<Details> {
    const fishingWater = await this.findWater();
    if (details.fishingWater || !fishingWater) return details;
    return { ...details, ...this.detailsAt(fishingWater) };
  }

  private async findWater(): Promise<FishingWater | undefined> {
    const { location, fishingWater } = this.form.details;
    if (!location || fishingWater || this.isChosenByHand) return fishingWater;
    this.search ??= this.worker.fetchFishingWaterAt(location);
    try {
      const found = await this.search;
      if (found && !this.isChosenByHand) this.form.learn(this.detailsAt(found));
      return found;
    } catch (error) {
      this.search = undefined;
      throw error;
    }
  }
}

export namespace FormPlace {
  export interface Details {
    location?: Location;
    /** What the map shows around it. */
    region?: Region;
    fishingWater?: FishingWater;
    /** Whether others see the exact place. */
    isLocationVisible: boolean;
  }

  export interface Form {
    readonly details: Details;
    change(changes: Partial<Details>): void;
    /** Also while the form saves. */
    learn(changes: Partial<Details>): void;
  }
}
