/*
 * Builds the card of a post and the link to share it. The card comes from the feed card presenter,
 * with the cell, description style and length limits of posts supplied here. A share first splits
 * by the type of the feed: a user's post is told by its author, any other by its fishing water.
 */
import { ApplicationLimits } from '@/core/ApplicationLimits';
import { Feed } from '@/data/models/Feed';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import { ImageService } from '@/data/services/images/ImageService';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { Share } from '@/navigation/Share';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { PostCell } from '../cards/PostCell';
import type { UserLocationView } from '../cards/UserLocationView';
import { FeedCardPresenter } from './FeedCardPresenter';
import { newShare } from './newShare';

export class PostPresenter extends FeedCardPresenter<PostCell.Model> {
  protected override readonly descriptionStyle =
    ComponentsStyle.instance.postCell().descriptionStyle;
  /**
   * Fields of a subclass are set after the base constructor has run, so the base class can read
   * this in its methods but not while constructing. Under these limits 200 characters show whole
   * and 201 are folded.
   */
  protected override readonly descriptionLimits = ApplicationLimits.CharacterCount.PostDetails;

  constructor() {
    super(ImageService.Folder.posts);
  }

  protected override newCard(user: UserLocationView.Model) {
    return new PostCell.Model(user);
  }

  share(feed: Feed): Share {
    // Every type but userPost lands in the second branch, so a new type of post would be shared as
    // a fishing water's.
    const content =
      feed.type === Feed.Type.userPost ? this.userPost(feed) : this.fishingWaterPost(feed);
    return newShare(feed, { ...content, imageUrl: this.previewUrl(feed) });
  }

  private userPost({ user }: Feed) {
    const texts = ApplicationLocalization.instance;
    const author = this.userPresenter.name(user);
    const words = isCurrentUser(user)
      ? { title: texts.shareMyPostDetailsTitle, message: texts.shareMyPostDetailsMessage }
      : {
          title: author && texts.shareUserPostDetailsTitle(author),
          message: texts.shareUserPostDetailsMessage,
        };
    return { type: Share.Type.userPostDetails, ...words };
  }

  private fishingWaterPost({ fishingWater }: Feed) {
    const texts = ApplicationLocalization.instance;
    const name = fishingWater?.name;
    return {
      type: Share.Type.fishingWaterPostDetails,
      title: name && texts.shareFishingWaterPostDetailsTitle(name),
      message: texts.shareFishingWaterPostDetailsMessage,
    };
  }
}
