import type { SessionManager } from '@/core/managers/SessionManager';
import { redraw } from '@/ui/kit/base/redraw';
import type { UserSettingsModels } from './UserSettingsModels';

export class UserSettingsPresenter {
  constructor(private readonly model: UserSettingsModels.Model) {}

  /** On the row that ends the sign-in in this way. */
  presentEnding(ending: SessionManager.EndingType, isLoading: boolean) {
    const rows = this.model.groups.flatMap((group) => group.rows);
    const row = rows.find(({ type }) => type.ending === ending);
    if (row) redraw(row, { isLoading });
  }
}
