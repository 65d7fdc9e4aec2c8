import { localizedTexts } from '@/localization/localizedTexts';
import { fishingSpotFormTexts } from '../shared/form/fishingSpotFormTexts';

export class AddFishingSpotLocalization {
  static readonly form = fishingSpotFormTexts('Add.fishing.spot.scene');

  static readonly instance = localizedTexts({
    chooseFishingWaterPlaceholder: 'Add.fishing.spot.scene.fishing.water.placeholder',
    noLocationError: 'Add.fishing.spot.scene.no.location.error',
    disclaimerText: 'Add.fishing.spot.scene.disclaimer.text',
  });
}
