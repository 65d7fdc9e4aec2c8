/*
 * Turns each regulation into the model of a shared link cell, and gives the list presenter its
 * closing text.
 */
import { fill } from '@/core/helpers/fill';
import type { Regulation } from '@/data/models/Regulation';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { LinkCell } from '../shared/LinkCell';
import { FishingWaterRegulationsLocalization } from './FishingWaterRegulationsLocalization';

export class FishingWaterRegulationsPresenter extends ListPresenter<Regulation, LinkCell.Model> {
  protected override readonly noMoreItemsText =
    FishingWaterRegulationsLocalization.instance.noMoreItemsText;

  /**
   * The title and url pass through unchanged; only the button's text is added, the same for every
   * regulation.
   */
  protected override newCell({ title, url }: Regulation) {
    return fill(new LinkCell.Model(), {
      title,
      buttonTitle: ApplicationLocalization.instance.readTitle,
      url,
    });
  }
}
