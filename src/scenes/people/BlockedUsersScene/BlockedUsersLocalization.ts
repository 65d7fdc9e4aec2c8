import { localizedTexts } from '@/localization/localizedTexts';
import { listTexts } from '@/scenes/shared/list/listTexts';

export class BlockedUsersLocalization {
  static readonly instance = listTexts('Blocked.users.scene');

  static readonly unblockQuestion = localizedTexts({
    title: 'Blocked.users.scene.unblock.confirmation.title',
    message: 'Blocked.users.scene.unblock.confirmation.message.text',
  });
}
