import { FormInteractor } from '@/scenes/shared/form/FormInteractor';
import type { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import type { PostFormModels } from './PostFormModels';
import type { PostFormTexts } from './postFormTexts';

/** What the forms for new and for older posts do alike. */
export abstract class PostFormInteractor<
  Details extends PostFormModels.Details,
> extends FormInteractor<Details> {
  abstract readonly slots: PhotoSlots;
  protected abstract readonly texts: PostFormTexts;

  protected override missingText({ description }: Details) {
    return description ? undefined : this.texts.noDescriptionError;
  }
}
