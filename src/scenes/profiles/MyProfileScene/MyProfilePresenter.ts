import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { LevelPresenter } from '@/ui/shared/presenters/LevelPresenter';
import { ProfilePresenter } from '../shared/ProfilePresenter';
import type { StripName, Strips } from '../shared/strips';
import { MyProfileLocalization } from './MyProfileLocalization';
import type { MyProfileModels } from './MyProfileModels';

const { images } = ApplicationStyle;

/** So many places a strip has at least. */
const PLACES = 3;

const PLACEHOLDER_IMAGES = {
  personalRecords: images.mediumTrophyIcon,
  catches: images.addCatchIcon,
  userPosts: images.addPostIcon,
  fishingSpots: images.addFishingSpotIcon,
};

export class MyProfilePresenter extends ProfilePresenter<MyProfileModels.Rows> {
  /** The smaller copies of a new picture take a while. */
  protected override readonly withOriginal = true;
  private readonly levelPresenter = new LevelPresenter();

  present(user: User, strips: Strips | undefined, isDescriptionUnfolded: boolean) {
    const spots = this.ownStrip('fishingSpots', user, strips);
    const { fishingSpotsTitle } = ApplicationLocalization.instance;
    this.presentTitle(user);
    this.presentRows({
      header: this.header(user),
      counts: this.counts(user),
      description: this.description(user, isDescriptionUnfolded),
      level: this.levelPresenter.cardModel(user),
      personalRecords: this.ownStrip('personalRecords', user, strips),
      catches: this.ownStrip('catches', user, strips),
      userPosts: this.ownStrip('userPosts', user, strips),
      fishingSpots: Object.assign(spots, { title: fishingSpotsTitle }),
    });
  }

  private ownStrip(name: StripName, user: User, strips: Strips | undefined) {
    const strip = this.strip(name, user, strips);
    const count = name === 'fishingSpots' ? strip.tiles.length : this.countOf(name, user);
    // Who has caught something isn't asked for a first catch while it loads.
    const hasRoom = this.countOf(name, user) === 0 || strips?.[name].isAtEnd;
    return Object.assign(strip, {
      placeholder: {
        title: MyProfileLocalization.placeholders[name],
        image: PLACEHOLDER_IMAGES[name],
      },
      placeholderCount: hasRoom ? Math.max(PLACES - strip.tiles.length, 0) : 0,
      buttonTitle: count > 0 ? MyProfileLocalization.instance[name] : undefined,
    });
  }
}
