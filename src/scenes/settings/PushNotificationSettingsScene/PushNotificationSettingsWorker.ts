import { SessionManager } from '@/core/managers/SessionManager';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';

export class PushNotificationSettingsWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();

  async updateSettings(userId: string, type: User.PushNotificationSettings.Type, value: boolean) {
    await this.userTask.updatePushNotificationSettings({ userId, type, value });
    this.remember(userId, type, value);
  }

  /** As they stand once all that was pressed has arrived. */
  async fetchSettings(userId: string): Promise<User.PushNotificationSettings | undefined> {
    for (const itemId of User.PushNotificationSettings.types) {
      await SessionManager.instance.finishSaves({ itemId });
    }
    const { pushNotificationSettings } = await this.userTask.fetchUser(userId);
    return pushNotificationSettings;
  }

  /** Whoever opens the screen again at once finds what was saved. */
  remember(userId: string, type: User.PushNotificationSettings.Type, value: boolean) {
    const user = User.currentUser;
    if (user?.uuid !== userId) return;
    user.pushNotificationSettings ??= new User.PushNotificationSettings();
    user.pushNotificationSettings[type] = value;
  }
}
