import { ApplicationLimits } from '@/core/ApplicationLimits';
import { fill } from '@/core/helpers/fill';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { Feed } from '@/data/models/Feed';
import { FishingSpot } from '@/data/models/FishingSpot';
import type { Image } from '@/data/models/Image';
import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { Share } from '@/navigation/Share';
import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import { redraw } from '@/ui/kit/base/redraw';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import type { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { ExpandableText } from '@/ui/shared/cards/ExpandableText';
import { CatchPresenter } from '@/ui/shared/presenters/CatchPresenter';
import { FishingSpotPresenter } from '@/ui/shared/presenters/FishingSpotPresenter';
import { PostPresenter } from '@/ui/shared/presenters/PostPresenter';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import type { CountsCell } from '@/ui/shared/rows/CountsCell';
import type { HorizontalFeedItemView } from './HorizontalFeedItemView';
import type { HorizontalFeedsCell } from './HorizontalFeedsCell';
import type { ProfileHeaderCell } from './ProfileHeaderCell';
import type { StripName, Strips } from './strips';

const { infoCatches, infoFollowers, infoFollowing } = AnalyticsEvent.ButtonName;
const { colors, fonts } = ApplicationStyle;

/** How many there are of each kind stands in the user's document. */
const COUNTS = {
  personalRecords: 'personalRecordCount',
  catches: 'catchCount',
  userPosts: 'postCount',
  fishingSpots: 'fishingSpotCount',
} as const satisfies Record<StripName, keyof User>;

const STRIP_TITLES = {
  personalRecords: 'personalRecordsCountTitle',
  catches: 'catchesCountTitle',
  userPosts: 'postsCountTitle',
  fishingSpots: 'fishingSpotsCountTitle',
} as const satisfies Record<StripName, keyof typeof ApplicationLocalization.instance>;

/** What one's own profile and those of others show alike. */
export abstract class ProfilePresenter<Rows extends ProfilePresenter.Rows> extends DetailsPresenter<
  Rows,
  ProfilePresenter.Model<Rows>
> {
  /** Whether pictures may show in full size, for want of smaller copies. */
  protected abstract readonly withOriginal: boolean;
  private readonly userPresenter = new UserPresenter();
  private readonly catchPresenter = new CatchPresenter();
  private readonly postPresenter = new PostPresenter();
  private readonly spotPresenter = new FishingSpotPresenter();

  protected presentTitle(user: User) {
    const { navigationView } = this.model;
    const title = this.userPresenter.name(user);
    if (title !== navigationView.title) redraw(navigationView, { title });
  }

  protected header(user: User): ProfileHeaderCell.Model {
    const { userPresenter, withOriginal } = this;
    const { large } = ComponentsStyle.AvatarImageView.Dimension;
    const avatar = fill(userPresenter.avatarImageViewModel(large, user, withOriginal), {
      backgroundColor: colors.grayLighter,
      borderColor: colors.white,
      borderWidth: 2,
    });
    return {
      cover: userPresenter.coverImage(user, user.coverImage, withOriginal),
      avatar,
      isCoverDisabled: !user.coverImage,
      isAvatarDisabled: !user.avatarImage,
      name: userPresenter.name(user),
      username: user.username,
    };
  }

  protected counts(user: User): CountsCell.Count<ProfilePresenter.Count>[] {
    const { catchesTitle, followersTitle, followingTitle } = ApplicationLocalization.instance;
    const followingCount = user.followingCount + user.fishingWaterFollowingCount;
    return [
      { type: infoCatches, count: user.catchCount, title: catchesTitle },
      { type: infoFollowers, count: user.followerCount, title: followersTitle },
      { type: infoFollowing, count: followingCount, title: followingTitle },
    ];
  }

  protected description({ description }: User, isUnfolded: boolean) {
    const text = description?.trim();
    if (!text) return undefined;
    const { UserProfile } = ApplicationLimits.CharacterCount;
    return new ExpandableText.Model(text, descriptionStyle, UserProfile, isUnfolded);
  }

  protected countOf(strip: StripName, user: User): number {
    return user[COUNTS[strip]];
  }

  protected strip(name: StripName, user: User, strips: Strips | undefined) {
    const title = ApplicationLocalization.instance[STRIP_TITLES[name]];
    const list = strips?.[name];
    return {
      title: title(this.countOf(name, user).toLocaleString()),
      isLoading: list?.isFetching ?? false,
      tiles: (list?.items ?? []).map((item) => this.tile(item)),
    };
  }

  private tile(item: Feed | FishingSpot): HorizontalFeedItemView.Model {
    return {
      id: item.uuid ?? '',
      title: item.description?.trim() || titleOf(item),
      image: this.coverImage(item),
      showTrophy: item instanceof Feed && item.isPersonalRecord,
    };
  }

  private coverImage(item: Feed | FishingSpot): FallbackImage | undefined {
    const { withOriginal } = this;
    if (item instanceof FishingSpot) return this.spotPresenter.coverImage(item, withOriginal);
    const presenter = item.type === Feed.Type.catch ? this.catchPresenter : this.postPresenter;
    return presenter.coverImage(item, withOriginal);
  }

  galleryImage(user: User, image: Image): FallbackImage {
    return this.userPresenter.galleryImage(user, image);
  }

  share(user: User): Share {
    return this.userPresenter.share(user);
  }
}

const descriptionStyle = textStyle(colors.primaryDarker, fonts.medium, 15);

/** What there is to say of something that nobody has described. */
function titleOf(item: Feed | FishingSpot): string {
  return (item instanceof FishingSpot ? item.name : item.species[0]?.name) ?? '';
}

export namespace ProfilePresenter {
  export type Count = typeof infoCatches | typeof infoFollowers | typeof infoFollowing;

  /** Rows that don't show are absent. */
  export interface Rows extends Partial<Record<StripName, HorizontalFeedsCell.Model>> {
    header: ProfileHeaderCell.Model;
    counts?: CountsCell.Count<Count>[];
    description?: ExpandableText.Model;
  }

  export interface Model<Rows extends object> extends DetailsPresenter.Model<Rows> {
    readonly navigationView: NavigationView.Model;
  }
}
