import { redraw } from '@/ui/kit/base/redraw';
import type { PushNotificationSettingsModels } from './PushNotificationSettingsModels';

type Type = PushNotificationSettingsModels.Type;

export class PushNotificationSettingsPresenter {
  constructor(private readonly model: PushNotificationSettingsModels.Model) {}

  presentLoading(type: Type, isLoading: boolean) {
    const row = this.row(type);
    if (row) redraw(row, { isLoading });
  }

  presentEnabled(type: Type, isEnabled: boolean) {
    const row = this.row(type);
    if (row) redraw(row, { isEnabled });
  }

  private row(type: Type) {
    return this.model.rows.find((one) => one.type === type)?.view;
  }
}
