import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';

export class PushNotificationSettingsWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();

  async updateSettings(userId: string, type: User.PushNotificationSettings.Type, value: boolean) {
    await this.userTask.updatePushNotificationSettings({ userId, type, value });
    this.remember(userId, type, value);
  }

  async fetchSettings(userId: string): Promise<User.PushNotificationSettings> {
    const { pushNotificationSettings } = await this.userTask.fetchUser(userId);
    return pushNotificationSettings ?? new User.PushNotificationSettings();
  }

  /** Whoever opens the screen again at once finds what was saved. */
  remember(userId: string, type: User.PushNotificationSettings.Type, value: boolean) {
    const user = User.currentUser;
    if (user?.uuid !== userId) return;
    user.pushNotificationSettings ??= new User.PushNotificationSettings();
    user.pushNotificationSettings[type] = value;
  }
}
