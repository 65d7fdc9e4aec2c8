import { localizedTexts } from '@/localization/localizedTexts';

export class BestCatchesLocalization {
  static readonly instance = localizedTexts({
    title: 'Best.catches.scene.title',
    weeklyCatchesTitle: 'Best.catches.scene.weekly.catches.title',
    monthlyCatchesTitle: 'Best.catches.scene.monthly.catches.title',
    noMoreItemsText: 'Best.catches.scene.no.more.items.text',
  });
}
