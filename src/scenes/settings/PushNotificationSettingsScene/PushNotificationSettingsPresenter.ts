import { redraw } from '@/ui/kit/base/redraw';
import type { PushNotificationSettingsModels } from './PushNotificationSettingsModels';

type Row = PushNotificationSettingsModels.Row;

export class PushNotificationSettingsPresenter {
  presentLoading({ view }: Row, isLoading: boolean) {
    redraw(view, { isLoading });
  }

  presentEnabled({ view }: Row, isEnabled: boolean) {
    redraw(view, { isEnabled });
  }
}
