/*
 * Describes what the presenter hands to the scene: the rows of the page, and the view models of
 * the bar above and the button below them. The rows are a plain object built anew for each
 * presentation, while the bar and button models are kept and redrawn in place.
 */
import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import { newDetailsBar } from '@/scenes/shared/details/DetailsScene';
import type { ReviewRows } from '@/scenes/shared/details/ReviewRows';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import type { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import type { AttributedText } from '@/ui/kit/text/AttributedText';
import type { PhotoPager } from '@/ui/shared/cards/PhotoPager';
import type { CountsCell } from '@/ui/shared/rows/CountsCell';
import type { FollowCell } from '@/ui/shared/rows/FollowCell';
import type { FishingWaterDetailsMapCell } from './FishingWaterDetailsMapCell';
import type { WaterPage } from './waterPages';

export namespace FishingWaterDetailsModels {
  export interface Rows extends ReviewRows.Rows {
    /** Private waters have photos, and their map further below. */
    isPrivate: boolean;
    /**
     * Set for private waters only; the scene draws no photo pager without it.
     */
    images?: PhotoPager.Model;
    counts: CountsCell.Count<WaterPage>[];
    follow: FollowCell.Model;
    description?: string;
    pages: PageGroup[];
    /**
     * Left undefined when there are no counties. An empty array would be truthy and make the scene
     * draw a group.
     */
    counties?: AttributedText[];
    map: FishingWaterDetailsMapCell.Model;
  }

  /** Rows that lead to what else there is to tell. */
  export interface PageGroup {
    title?: string;
    rows: TextDisclosureCell.Model<WaterPage>[];
  }

  // The button starts hidden because it isn't known yet whether the water is private; the
  // presenter settles that with the first water.
  export class Model extends DetailsPresenter.Model<Rows> {
    readonly navigationView = newDetailsBar();
    readonly requestAppointmentButton = fill(new PrimaryLargeButton.Model(), {
      title: ApplicationLocalization.instance.requestAppointmentTitle,
      isVisible: false,
    });
  }
}
