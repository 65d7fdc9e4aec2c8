import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import type { FeedDetailsPresenter } from '@/scenes/shared/details/FeedDetailsPresenter';
import type { TitleValueViewCell } from '@/ui/shared/rows/TitleValueViewCell';
import type { SpeciesListViewCell } from './SpeciesListViewCell';

export namespace CatchDetailsModels {
  export interface Rows extends FeedDetailsPresenter.Rows {
    species?: SpeciesListViewCell.Model;
    weight: TitleValueViewCell.Model;
    length: TitleValueViewCell.Model;
    capturedAt: TitleValueViewCell.Model;
  }

  export class Model extends DetailsPresenter.Model<Rows> {}
}
