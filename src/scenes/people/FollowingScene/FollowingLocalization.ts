import { localizedTexts, withValues } from '@/localization/localizedTexts';

export class FollowingLocalization {
  static readonly instance = localizedTexts({
    title: 'Following.scene.title',
    noMoreUsersText: 'Following.scene.no.more.users.text',
    noUsersText: 'Following.scene.no.users.text',
    noMoreFishingWatersText: 'Following.scene.no.more.fishing.waters.text',
    noFishingWatersText: 'Following.scene.no.fishing.waters.text',
    usersTitle: 'Following.scene.no.user.following.count.text',
    userCount: withValues<[count: string]>('Following.scene.user.following.count.text'),
    fishingWatersTitle: 'Following.scene.no.fishing.water.following.count.text',
    fishingWaterCount: withValues<[count: string]>(
      'Following.scene.fishing.water.following.count.text',
    ),
  });
}
