import type { FormPlace } from '@/scenes/shared/form/FormPlace';
import type { FishingSpotFormModels } from '../shared/form/FishingSpotFormModels';

export namespace AddFishingSpotModels {
  export type Details = FishingSpotFormModels.Details & FormPlace.Details;
}
