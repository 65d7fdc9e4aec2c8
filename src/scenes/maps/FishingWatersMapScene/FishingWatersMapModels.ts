import type { FeatureCollection } from 'geojson';
import { fill } from '@/core/helpers/fill';
import type { County } from '@/data/models/County';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import { WaterMapModels } from '../shared/WaterMapModels';

export namespace FishingWatersMapModels {
  /** The whole country, one county, or all private waters; then one of the waters. */
  export interface Shown extends WaterMapModels.Shown {
    counties: County[];
    county?: County;
    waters: FishingWater[];
  }

  export type Chip = 'county' | 'fishingWaters' | 'fishingWater' | WaterMapModels.ItemsChip;

  export interface Name {
    id: string;
    name: string;
    abbreviation: string;
    location: Location;
    /** Of the county, in degrees. */
    width: number;
    outline: FeatureCollection | undefined;
  }

  export interface Layers extends WaterMapModels.Layers {
    names: Name[];
  }

  export class Model extends WaterMapModels.Model<Chip, Layers> {
    constructor() {
      super({ outlines: [], names: [], pins: [] });
      fill(this.chips, { selectedFontSize: 15 });
    }
  }
}
