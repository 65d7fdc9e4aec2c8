import { localizedTexts } from '@/localization/localizedTexts';
import { profileTexts } from '../shared/profileTexts';

export class MyProfileLocalization {
  static readonly instance = profileTexts('My.profile.scene');

  static readonly actions = localizedTexts({
    inviteFriendsTitle: 'My.profile.scene.invite.friends.title',
    myBadgesTitle: 'My.profile.scene.my.badges.title',
  });

  /** What each strip still has room for. */
  static readonly placeholders = localizedTexts({
    personalRecords: 'My.profile.scene.add.personal.record.title',
    catches: 'My.profile.scene.add.catch.title',
    userPosts: 'My.profile.scene.add.post.title',
    fishingSpots: 'My.profile.scene.add.fishing.spot.title',
  });
}
