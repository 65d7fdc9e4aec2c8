/*
 * Maps the three texts of the fishing spot page to their localization keys, in one shared object
 * for its scene and presenter.
 */
import { localizedTexts } from '@/localization/localizedTexts';

export class FishingSpotDetailsLocalization {
  static readonly instance = localizedTexts({
    title: 'Fishing.spot.details.scene.title',
    readAllReviewsText: 'Fishing.spot.details.scene.read.all.reviews.text',
    addedFishingSpotText: 'Fishing.spot.details.scene.added.fishing.spot.text',
  });
}
