import { fill } from '@/core/helpers/fill';
import { User } from '@/data/models/User';
import { TitleSwitchView } from '@/ui/kit/forms/TitleSwitchView';
import { PushNotificationSettingsLocalization } from './PushNotificationSettingsLocalization';

export namespace PushNotificationSettingsModels {
  export interface Row {
    readonly type: User.PushNotificationSettings.Type;
    readonly view: TitleSwitchView.Model;
  }

  export class Model {
    /** As they were set when the screen opened. */
    readonly rows: Row[] = User.PushNotificationSettings.types.map((type) => {
      const { title, subtitle } = PushNotificationSettingsLocalization.rows[type];
      const isEnabled = User.currentUser?.pushNotificationSettings?.[type] ?? false;
      const view = fill(new TitleSwitchView.Model(title), { subtitle, isEnabled });
      return { type, view };
    });
  }
}
