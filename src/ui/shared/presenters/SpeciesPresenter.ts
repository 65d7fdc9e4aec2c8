/*
 * Gives the picture of a species, alone or paired with its name for a list of tiles. A species has
 * a single picture, so it goes straight to StoredImages.
 */
import type { Species } from '@/data/models/Species';
import { ImageService } from '@/data/services/images/ImageService';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import type { SpeciesView } from '../fishSpecies/SpeciesView';
import { photoPlaceholder } from './placeholders';
import { StoredImages } from './StoredImages';

export class SpeciesPresenter {
  private readonly stored = new StoredImages(ImageService.Folder.species, photoPlaceholder);

  /** As a form or a page shows them. */
  tiles(species: Species[]): SpeciesView.Props[] {
    return species.map((one) => ({ image: this.image(one), name: one.name }));
  }

  image(species: Species, withOriginal?: boolean): FallbackImage {
    // Shows the original, fitted in whole rather than cropped. A species without a picture gets
    // the placeholder.
    return this.stored.image(species, species.image, StoredImages.whole, withOriginal);
  }
}
