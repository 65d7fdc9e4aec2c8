import { localizedTexts } from '@/localization/localizedTexts';

export class SearchUsersLocalization {
  static readonly instance = localizedTexts({
    title: 'Search.users.scene.title',
    placeholder: 'Search.users.scene.input.placeholder',
    noMoreItemsText: 'Search.users.scene.no.more.items.text',
    noResultsText: 'Search.users.scene.no.results.text',
  });
}
