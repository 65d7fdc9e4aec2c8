import { localizedTexts } from '@/localization/localizedTexts';

export class MyExperiencesLocalization {
  static readonly instance = localizedTexts({
    title: 'My.experiences.scene.title',
    noMoreItemsText: 'My.experiences.scene.no.more.items.text',
    noExperiencesText: 'My.experiences.scene.no.experiences.text',
  });
}
