import { localizedTexts } from '@/localization/localizedTexts';

export class MainLocalization {
  static readonly instance = localizedTexts({
    feedTabTitle: 'Main.scene.feed.tab.title',
    fishingWatersTabTitle: 'Main.scene.fishing.waters.tab.title',
    addTabTitle: 'Main.scene.add.tab.title',
    notificationsTabTitle: 'Main.scene.notifications.tab.title',
    profileTabTitle: 'Main.scene.profile.tab.title',
    tabNewsText: 'Main.scene.tab.news.text',
    addPostActionTitle: 'Main.scene.add.post.action.title',
    addCatchActionTitle: 'Main.scene.add.catch.action.title',
    addFishingSpotActionTitle: 'Main.scene.add.fishing.spot.action.title',
  });
}
