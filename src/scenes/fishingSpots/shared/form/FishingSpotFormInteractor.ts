/*
 * Checks the entries of a fishing spot form and gives the text for the first one missing, or
 * undefined when nothing is. The subclass brings the photo slots and the texts.
 */
import { FormInteractor } from '@/scenes/shared/form/FormInteractor';
import type { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import type { FishingSpotFormModels } from './FishingSpotFormModels';
import type { FishingSpotFormTexts } from './fishingSpotFormTexts';

/** What the forms for new and for older fishing spots do alike. */
export abstract class FishingSpotFormInteractor<
  Details extends FishingSpotFormModels.Details,
> extends FormInteractor<Details> {
  abstract readonly slots: PhotoSlots;
  protected abstract readonly texts: FishingSpotFormTexts;

  /**
   * Photos come before the name, so a form without both gives only `noImagesError`. An empty name
   * counts as missing, just like an undefined one. The description may be left out.
   */
  protected override missingText({ images, name }: Details): string | undefined {
    if (images.length === 0) return this.texts.noImagesError;
    return name ? undefined : this.texts.noNameError;
  }
}
