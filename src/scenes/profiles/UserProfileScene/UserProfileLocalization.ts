import { localizedTexts } from '@/localization/localizedTexts';
import { profileTexts } from '../shared/profileTexts';

export class UserProfileLocalization {
  static readonly instance = profileTexts('User.profile.scene');

  static readonly unfollowQuestion = localizedTexts({
    title: 'User.profile.scene.unfollow.user.alert.title',
    message: 'User.profile.scene.unfollow.user.alert.message',
  });

  static readonly blockQuestion = localizedTexts({
    title: 'User.profile.scene.block.user.alert.title',
    message: 'User.profile.scene.block.user.alert.message',
  });

  static readonly unblockQuestion = localizedTexts({
    title: 'User.profile.scene.unblock.user.alert.title',
    message: 'User.profile.scene.unblock.user.alert.message',
  });
}
