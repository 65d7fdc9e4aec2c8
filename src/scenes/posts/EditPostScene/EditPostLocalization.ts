import { postFormTexts } from '../shared/form/postFormTexts';

export class EditPostLocalization {
  static readonly form = postFormTexts('Edit.post.scene');
}
