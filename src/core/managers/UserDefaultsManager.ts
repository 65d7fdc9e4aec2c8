import AsyncStorage from '@react-native-async-storage/async-storage';
import { Configuration } from '@/core/Configuration';
import { Share } from '@/navigation/Share';

/** The few things that the device remembers between two starts. */
export class UserDefaultsManager {
  /** What was never stored has not been done. */
  fetchOnboardingCompletion(): Promise<boolean> {
    return this.readFlag(UserDefaultsManager.Key.isOnboardingComplete);
  }

  fetchOnboardingPermissionsCompletion(): Promise<boolean> {
    return this.readFlag(UserDefaultsManager.Key.isOnboardingPermissionsComplete);
  }

  async saveOnboardingCompletion(isComplete: boolean): Promise<void> {
    await this.writeFlag(UserDefaultsManager.Key.isOnboardingComplete, isComplete);
  }

  async saveOnboardingPermissionsCompletion(isComplete: boolean): Promise<void> {
    await this.writeFlag(UserDefaultsManager.Key.isOnboardingPermissionsComplete, isComplete);
  }

  /** The link that was opened last and has not been followed yet. */
  async fetchShare(): Promise<Share | undefined> {
    const { shareReferrerId, shareEntityId, shareType } = UserDefaultsManager.Key;
    const names = [shareReferrerId, shareEntityId, shareType].map((name) => this.key(name));
    const stored = await AsyncStorage.multiGet(names).catch(() => []);
    const [referrerId, entityId, type] = stored.map(([, text]) => text || undefined);
    const share = Object.assign(new Share(), { referrerId, entityId, type });
    return Share.isComplete(share) ? share : undefined;
  }

  /** An older referrer stays where the new link names none. */
  async saveShare(share: Share): Promise<void> {
    if (!Share.isComplete(share)) return;
    const { shareReferrerId, shareEntityId, shareType } = UserDefaultsManager.Key;
    const texts: [string, string][] = [
      [this.key(shareEntityId), share.entityId ?? ''],
      [this.key(shareType), share.type ?? ''],
    ];
    if (share.referrerId) texts.push([this.key(shareReferrerId), share.referrerId]);
    await AsyncStorage.multiSet(texts);
  }

  async deleteShare(): Promise<void> {
    const { shareReferrerId, shareEntityId, shareType } = UserDefaultsManager.Key;
    const names = [shareReferrerId, shareEntityId, shareType].map((name) => this.key(name));
    await AsyncStorage.multiRemove(names);
  }

  /** The notifications that were followed last, the newest at the end. */
  async fetchFollowedNotifications(): Promise<string[]> {
    const name = this.key(UserDefaultsManager.Key.followedNotifications);
    const text = await AsyncStorage.getItem(name).catch(() => null);
    return text ? text.split(',') : [];
  }

  async saveFollowedNotifications(ids: string[]): Promise<void> {
    const name = this.key(UserDefaultsManager.Key.followedNotifications);
    await AsyncStorage.setItem(name, ids.join(',')).catch(() => {});
  }

  /** Each environment has values of its own. */
  key(name: UserDefaultsManager.Key): string {
    return `${Configuration.instance.environment}.${name}`;
  }

  private async readFlag(name: UserDefaultsManager.Key): Promise<boolean> {
    return (await AsyncStorage.getItem(this.key(name)).catch(() => null)) === 'true';
  }

  private async writeFlag(name: UserDefaultsManager.Key, value: boolean): Promise<void> {
    // What could not be stored is asked again at the next start.
    await AsyncStorage.setItem(this.key(name), String(value)).catch(() => {});
  }
}

export namespace UserDefaultsManager {
  export enum Key {
    isOnboardingComplete = 'lumaro.user.defaults.is.onboarding.complete',
    isOnboardingPermissionsComplete = 'lumaro.user.defaults.is.onboarding.permissions.complete',
    followedNotifications = 'lumaro.user.defaults.followed.notifications',
    shareReferrerId = 'lumaro.user.defaults.share.referrer.id',
    shareEntityId = 'lumaro.user.defaults.share.entity.id',
    shareType = 'lumaro.user.defaults.share.type',
  }
}
