import { SelectionType } from '@/core/SelectionType';
import { FormInteractor } from '@/scenes/shared/form/FormInteractor';
import type { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import type { CatchFormModels } from './CatchFormModels';
import type { CatchFormTexts } from './catchFormTexts';
import { isMeasure } from './measures';

/** What the forms for new and for older catches do alike. */
export abstract class CatchFormInteractor<
  Details extends CatchFormModels.Details,
> extends FormInteractor<Details> {
  abstract readonly slots: PhotoSlots;
  protected abstract readonly texts: CatchFormTexts;

  shouldChooseSpecies() {
    const selectedIds = [this.details.species?.uuid];
    this.router.navigateToChooseSpecies(
      { selectionType: SelectionType.single, selectedIds },
      ([species]) => this.shouldUpdate('species', species),
    );
  }

  protected override missingText(details: Details): string | undefined {
    return this.missingFish(details) ?? this.wrongMeasure(details);
  }

  protected missingFish({ images, species }: Details): string | undefined {
    if (images.length === 0) return this.texts.noImagesError;
    return species ? undefined : this.texts.noSpeciesError;
  }

  protected wrongMeasure({ weight, length }: Details): string | undefined {
    const { invalidWeightError, invalidLengthError } = this.texts;
    const errors: Record<CatchFormModels.Measure, string | undefined> = {
      weight: isMeasure(weight) ? undefined : invalidWeightError,
      length: isMeasure(length) ? undefined : invalidLengthError,
    };
    return Object.values(errors).find(Boolean);
  }
}
