import { listTexts } from '@/scenes/shared/list/listTexts';

export class PostsLocalization {
  static readonly instance = listTexts('Posts.scene');
}
