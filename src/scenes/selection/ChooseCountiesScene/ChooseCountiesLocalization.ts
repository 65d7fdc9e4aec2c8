import { localizedTexts } from '@/localization/localizedTexts';

export class ChooseCountiesLocalization {
  static readonly instance = localizedTexts({
    title: 'Choose.counties.scene.title',
    placeholder: 'Choose.counties.scene.placeholder',
    allCountiesText: 'Choose.counties.scene.all.counties.text',
    noResultsText: 'Choose.counties.scene.no.results.text',
  });
}
