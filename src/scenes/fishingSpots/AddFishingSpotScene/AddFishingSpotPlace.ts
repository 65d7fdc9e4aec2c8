import type { FishingWater } from '@/data/models/FishingWater';
import { FormPlace } from '@/scenes/shared/form/FormPlace';

/** At a private water the place is hidden, and stays so until the user reveals it elsewhere. */
export class AddFishingSpotPlace extends FormPlace {
  protected override detailsAt(fishingWater: FishingWater | undefined) {
    return { fishingWater, ...(fishingWater?.isPrivate && { isLocationVisible: false }) };
  }
}
