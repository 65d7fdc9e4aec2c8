/*
 * Builds the texts of the form for new or for older fishing spots from one key prefix. Both get
 * the same fields, so one scene can show either.
 */
import { localizedTexts } from '@/localization/localizedTexts';

export type FishingSpotFormTexts = ReturnType<typeof fishingSpotFormTexts>;

/** What both forms say, each in words of its own. */
export function fishingSpotFormTexts(key: 'Add.fishing.spot.scene' | 'Edit.fishing.spot.scene') {
  // With the key `Add.fishing.spot.scene`, `nameTitle` stands for
  // `Add.fishing.spot.scene.name.title`. A field added here needs an entry under both prefixes.
  return localizedTexts({
    title: `${key}.title`,
    nameTitle: `${key}.name.title`,
    namePlaceholder: `${key}.name.placeholder`,
    descriptionTitle: `${key}.description.title`,
    descriptionPlaceholder: `${key}.description.placeholder`,
    noImagesError: `${key}.no.images.error`,
    noNameError: `${key}.no.name.error`,
  });
}
