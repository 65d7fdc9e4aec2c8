import type { Species } from '@/data/models/Species';
import { ImageService } from '@/data/services/images/ImageService';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { SpeciesListView } from '../fishSpecies/SpeciesListView';
import { SpeciesView } from '../fishSpecies/SpeciesView';
import { photoPlaceholder } from './placeholders';
import { StoredImages } from './StoredImages';

export class SpeciesPresenter {
  private readonly stored = new StoredImages(ImageService.Folder.species, photoPlaceholder);

  /** As a form or a page shows them. */
  listModel(species: Species[]): SpeciesListView.Model {
    return new SpeciesListView.Model(
      species.map((one) => new SpeciesView.Model(this.image(one), one.name)),
    );
  }

  image(species: Species, withOriginal?: boolean): FallbackImage {
    return this.stored.image(species, species.image, StoredImages.whole, withOriginal);
  }
}
