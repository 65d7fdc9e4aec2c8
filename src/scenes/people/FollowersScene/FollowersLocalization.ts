import { listTexts } from '@/scenes/shared/list/listTexts';

export class FollowersLocalization {
  static readonly instance = listTexts('Followers.scene');
}
