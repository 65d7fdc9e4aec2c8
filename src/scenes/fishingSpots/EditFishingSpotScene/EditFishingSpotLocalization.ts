import { fishingSpotFormTexts } from '../shared/form/fishingSpotFormTexts';

export class EditFishingSpotLocalization {
  static readonly form = fishingSpotFormTexts('Edit.fishing.spot.scene');
}
