import { localizedTexts } from '@/localization/localizedTexts';
import { catchFormTexts } from '../shared/form/catchFormTexts';

export class AddCatchLocalization {
  static readonly form = catchFormTexts('Add.catch.scene');

  static readonly instance = localizedTexts({
    chooseFishingWaterPlaceholder: 'Add.catch.scene.fishing.water.placeholder',
    noLocationError: 'Add.catch.scene.no.location.error',
  });
}
