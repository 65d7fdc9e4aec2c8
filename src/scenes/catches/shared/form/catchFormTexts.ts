import { localizedTexts } from '@/localization/localizedTexts';

export type CatchFormTexts = ReturnType<typeof catchFormTexts>;

/** What both forms say, each in words of its own. */
export function catchFormTexts(key: 'Add.catch.scene' | 'Edit.catch.scene') {
  return localizedTexts({
    title: `${key}.title`,
    descriptionTitle: `${key}.description.title`,
    descriptionPlaceholder: `${key}.description.placeholder`,
    speciesPlaceholder: `${key}.species.placeholder`,
    weightPlaceholder: `${key}.weight.placeholder`,
    lengthPlaceholder: `${key}.length.placeholder`,
    personalRecordTitle: `${key}.personal.record.title`,
    noCaptureMoment: `${key}.no.capture.moment`,
    noImagesError: `${key}.no.images.error`,
    noSpeciesError: `${key}.no.species.error`,
    invalidWeightError: `${key}.invalid.weight.error`,
    invalidLengthError: `${key}.invalid.length.error`,
  });
}
