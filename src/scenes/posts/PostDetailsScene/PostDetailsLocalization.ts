import { feedDetailsTexts } from '@/scenes/shared/details/feedDetailsTexts';

export class PostDetailsLocalization {
  static readonly instance = feedDetailsTexts('Post.details.scene');
}
