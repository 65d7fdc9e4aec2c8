import { catchFormTexts } from '../shared/form/catchFormTexts';

export class EditCatchLocalization {
  static readonly form = catchFormTexts('Edit.catch.scene');
}
