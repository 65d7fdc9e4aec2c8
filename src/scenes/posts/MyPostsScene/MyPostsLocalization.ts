import { listTexts } from '@/scenes/shared/list/listTexts';

export class MyPostsLocalization {
  static readonly instance = listTexts('My.posts.scene');
}
