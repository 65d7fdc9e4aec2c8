import { localizedTexts } from '@/localization/localizedTexts';

export class ChooseSpeciesLocalization {
  static readonly instance = localizedTexts({
    title: 'Choose.species.scene.title',
    placeholder: 'Choose.species.scene.placeholder',
    noResultsText: 'Choose.species.scene.no.results.text',
  });
}
