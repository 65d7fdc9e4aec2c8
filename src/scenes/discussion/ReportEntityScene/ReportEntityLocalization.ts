import { localizedTexts } from '@/localization/localizedTexts';

export class ReportEntityLocalization {
  static readonly instance = localizedTexts({
    title: 'Report.entity.scene.title',
    detailsPlaceholder: 'Report.entity.scene.details.placeholder',
    noMoreItemsText: 'Report.entity.scene.no.more.items.text',
    noResultsText: 'Report.entity.scene.no.results.text',
  });
}
