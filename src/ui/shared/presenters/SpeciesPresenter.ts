import type { Species } from '@/data/models/Species';
import { ImageService } from '@/data/services/images/ImageService';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { photoPlaceholder } from './placeholders';
import { StoredImages } from './StoredImages';

export class SpeciesPresenter {
  private readonly stored = new StoredImages(ImageService.Folder.species, photoPlaceholder);

  image(species: Species, withOriginal?: boolean): FallbackImage {
    return this.stored.image(species, species.image, StoredImages.whole, withOriginal);
  }
}
