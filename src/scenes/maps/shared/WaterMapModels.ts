import type { FeatureCollection } from 'geojson';
import type { ImageRequireSource } from 'react-native';
import type { Feed } from '@/data/models/Feed';
import type { FishingSpot } from '@/data/models/FishingSpot';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import { MapCanvas } from '@/scenes/shared/maps/MapCanvas';
import { MapCardView } from './MapCardView';
import { MapChipsView } from './MapChipsView';

export namespace WaterMapModels {
  /** Whatever can be selected; the feed is a catch. */
  export type Entity = FishingWater | Feed | FishingSpot;

  /** One water, with what was caught and marked there. */
  export interface Shown {
    fishingWater?: FishingWater;
    catches: Feed[];
    fishingSpots: FishingSpot[];
    showsCatches: boolean;
    showsFishingSpots: boolean;
    selected?: Entity;
  }

  export type ItemsChip = 'catches' | 'fishingSpots';

  export interface Outline {
    id: string;
    name?: string;
    outline: FeatureCollection;
    fillColor?: string;
    strokeColor?: string;
    isDisabled?: boolean;
  }

  export interface Pin {
    id: string;
    name?: string;
    location: Location;
    image: ImageRequireSource;
    isSelected: boolean;
    isDisabled?: boolean;
  }

  /** From the lowest to the highest. */
  export interface Layers {
    outlines: Outline[];
    pins: Pin[];
  }

  export class Model<Chip extends string = ItemsChip, Shown extends Layers = Layers> {
    readonly chips = new MapChipsView.Model<Chip>();
    readonly map: MapCanvas.Model<Shown>;
    readonly card = new MapCardView.Model();

    constructor(layers: Shown) {
      this.map = new MapCanvas.Model(layers);
    }
  }
}
