import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import type { ReviewRows } from '@/scenes/shared/details/ReviewRows';
import type { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import type { AttributedText } from '@/ui/kit/text/AttributedText';
import type { FishingSpotCell } from '@/ui/shared/cards/FishingSpotCell';
import type { TitleMapView } from '@/ui/shared/maps/TitleMapView';

export namespace FishingSpotDetailsModels {
  export interface Rows extends ReviewRows.Rows {
    card: FishingSpotCell.Model;
    /** A sentence about who has added the spot. */
    author?: AttributedText[];
    map?: TitleMapView.Model;
    /** Only for those who may see the place. */
    mapDirections?: TextDisclosureCell.Model;
  }

  export class Model extends DetailsPresenter.Model<Rows> {}
}
