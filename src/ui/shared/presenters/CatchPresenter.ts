/*
 * Gives the base class the catch card and the style of its description, and turns a catch into
 * something to share. The card adds whether the catch is a personal record. `share` chooses its
 * words by whether the catch is the user's own, then adds the preview picture.
 */
import { fill } from '@/core/helpers/fill';
import type { Feed } from '@/data/models/Feed';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import { ImageService } from '@/data/services/images/ImageService';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { Share } from '@/navigation/Share';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { CatchCell } from '../cards/CatchCell';
import type { UserLocationView } from '../cards/UserLocationView';
import { FeedCardPresenter } from './FeedCardPresenter';
import { newShare } from './newShare';

export class CatchPresenter extends FeedCardPresenter<CatchCell.Model> {
  protected override readonly descriptionStyle =
    ComponentsStyle.instance.catchCell().descriptionStyle;

  constructor() {
    super(ImageService.Folder.catches);
  }

  protected override newCard(user: UserLocationView.Model, { isPersonalRecord }: Feed) {
    return fill(new CatchCell.Model(user), { showRecord: isPersonalRecord });
  }

  share(feed: Feed): Share {
    const texts = ApplicationLocalization.instance;
    const author = this.userPresenter.name(feed.user);
    // One's own catch has a fixed title. For somebody else's the title is made from the author's
    // name, so without a name there is no made-up title; the message doesn't depend on it.
    const words = isCurrentUser(feed.user)
      ? { title: texts.shareMyCatchDetailsTitle, message: texts.shareMyCatchDetailsMessage }
      : {
          title: author && texts.shareCatchDetailsTitle(author),
          message: texts.shareCatchDetailsMessage,
        };
    const imageUrl = this.previewUrl(feed);
    return newShare(feed, { type: Share.Type.catchDetails, ...words, imageUrl });
  }
}
