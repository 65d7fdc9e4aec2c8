/*
 * Turns each contact of a fishing water into a link cell with a call button: the name becomes the
 * title, the role the subtitle and the phone number the link.
 */
import { fill } from '@/core/helpers/fill';
import type { Contact } from '@/data/models/Contact';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { callAddress } from '@/platform/links/addresses';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { LinkCell } from '../shared/LinkCell';
import { FishingWaterContactsLocalization } from './FishingWaterContactsLocalization';

export class FishingWaterContactsPresenter extends ListPresenter<Contact, LinkCell.Model> {
  protected override readonly noMoreItemsText =
    FishingWaterContactsLocalization.instance.noMoreItemsText;

  /**
   * A contact without a phone number keeps its cell, but with no `url`. The check keeps an
   * undefined number from reaching `callAddress`.
   */
  protected override newCell({ name, role, phoneNumber }: Contact) {
    return fill(new LinkCell.Model(), {
      title: name,
      subtitle: role,
      buttonTitle: ApplicationLocalization.instance.callTitle,
      buttonImage: ApplicationStyle.images.phoneIcon,
      url: phoneNumber === undefined ? undefined : callAddress(phoneNumber),
    });
  }
}
