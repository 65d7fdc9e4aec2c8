import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import type { FeedDetailsPresenter } from '@/scenes/shared/details/FeedDetailsPresenter';
import type { SpeciesView } from '@/ui/shared/fishSpecies/SpeciesView';

export namespace CatchDetailsModels {
  export interface Rows extends FeedDetailsPresenter.Rows {
    species?: SpeciesView.Props[];
    weight: string;
    length: string;
    capturedAt?: string;
  }

  export class Model extends DetailsPresenter.Model<Rows> {}
}
