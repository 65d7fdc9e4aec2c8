import { localizedTexts } from '@/localization/localizedTexts';
import { postFormTexts } from '../shared/form/postFormTexts';

export class AddPostLocalization {
  static readonly form = postFormTexts('Add.post.scene');

  static readonly instance = localizedTexts({
    chooseFishingWaterPlaceholder: 'Add.post.scene.fishing.water.placeholder',
  });
}
