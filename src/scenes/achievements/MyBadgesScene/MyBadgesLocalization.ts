import { localizedTexts } from '@/localization/localizedTexts';

export class MyBadgesLocalization {
  static readonly instance = localizedTexts({
    title: 'My.badges.scene.title',
    experiencePointsSectionTitle: 'My.badges.scene.experience.points.section.title',
    myBadgesSectionTitle: 'My.badges.scene.my.badges.section.title',
  });
}
