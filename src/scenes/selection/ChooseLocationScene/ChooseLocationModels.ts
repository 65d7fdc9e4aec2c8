import type { FeatureCollection } from 'geojson';
import { fill } from '@/core/helpers/fill';
import type { OperationError } from '@/core/OperationError';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import type { Region } from '@/data/models/Region';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { MapCanvas } from '@/scenes/shared/maps/MapCanvas';
import { PrimaryLargeErrorButton } from '@/ui/kit/buttons/PrimaryLargeErrorButton';
import { ChooseLocationOptionView } from './ChooseLocationOptionView';

export namespace ChooseLocationModels {
  export interface Place {
    location: Location;
    /** What the map shows around it. */
    region: Region;
  }

  export interface FoundWater {
    fishingWater: FishingWater;
    /** In kilometres from the place, if the water has an outline. */
    distance: number | undefined;
    /** So near that it is most likely meant. */
    isRecommended: boolean;
  }

  /** What is known of the place, and what is chosen there. */
  export interface Choice {
    place?: Place;
    isSearching: boolean;
    found?: FoundWater;
    error?: OperationError;
    /** The water that was found, or none. */
    selected?: 'fishingWater' | 'unknown';
  }

  export interface Layers {
    location?: Location;
    outline?: FeatureCollection;
  }

  export class Model {
    readonly map = new MapCanvas.Model<Layers>({});
    readonly fishingWater = new ChooseLocationOptionView.Model();
    readonly unknown = new ChooseLocationOptionView.Model();
    readonly chooseButton = fill(new PrimaryLargeErrorButton.Model(), {
      title: ApplicationLocalization.instance.chooseTitle,
    });
  }
}
