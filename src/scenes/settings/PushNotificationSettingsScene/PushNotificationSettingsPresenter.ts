import type { TitleSwitchView } from '@/ui/kit/forms/TitleSwitchView';
import type { PushNotificationSettingsModels } from './PushNotificationSettingsModels';

type Type = PushNotificationSettingsModels.Type;

export class PushNotificationSettingsPresenter {
  constructor(private readonly model: PushNotificationSettingsModels.Model) {}

  presentLoading(type: Type, isLoading: boolean) {
    this.update(type, { isLoading });
  }

  presentEnabled(type: Type, isEnabled: boolean) {
    this.update(type, { isEnabled });
  }

  private update(type: Type, changes: Partial<TitleSwitchView.Model>) {
    const row = this.model.rows.find((one) => one.type === type);
    if (!row) return;
    Object.assign(row.view, changes);
    row.view.viewInterface?.reload();
  }
}
