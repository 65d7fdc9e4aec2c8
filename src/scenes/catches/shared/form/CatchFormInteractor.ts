import { EventManager } from '@/core/EventManager';
import { generateUuid } from '@/core/helpers/identifiers';
import type { SelectionType } from '@/core/SelectionType';
import type { Species } from '@/data/models/Species';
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
  private readonly askerId = generateUuid();

  override shouldSetupScene() {
    const stop = EventManager.instance.observeChooseSpeciesEvent(this.shouldUpdateSpecies);
    this.lifetime.add(stop);
    super.shouldSetupScene();
  }

  shouldChooseSpecies() {
    this.router.navigateToChooseSpecies(this.askerId, undefined, this.details.species?.uuid);
  }

  private readonly shouldUpdateSpecies = (
    askerId: string,
    _selectionType: SelectionType,
    species?: Species,
  ) => {
    if (askerId === this.askerId && species) this.shouldUpdate('species', species);
  };

  protected override missingText(details: Details): string | undefined {
    const { images, species, weight, length } = details;
    if (images.length === 0) return this.texts.noImagesError;
    if (!species) return this.texts.noSpeciesError;
    return (
      this.missingPlaceText?.(details) ??
      (isMeasure(weight) ? undefined : this.texts.invalidWeightError) ??
      (isMeasure(length) ? undefined : this.texts.invalidLengthError)
    );
  }

  /** Where the form asks for a place. */
  protected missingPlaceText?(details: Details): string | undefined;
}
