import { CrashManager } from '@/core/CrashManager';
import { EventManager } from '@/core/EventManager';
import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';
import { observeInternetReturn } from '@/platform/internet';
import type { Stop } from '@/platform/stop.types';
import { AnalyticsManager } from './AnalyticsManager';
import { RemoteNotificationsManager } from './RemoteNotificationsManager';

/** In milliseconds. A token that the phone has already is there at once. */
const TOKEN_PATIENCE = 5_000;

/**
 * Ends the sign-in for the whole app. One way of ending excludes the others, and goes on to its end
 * whatever becomes of the screen that has asked for it.
 */
export class SessionManager {
  static readonly instance = new SessionManager();

  /** Absent while somebody stays signed in. */
  ending: SessionManager.Ending | undefined;
  /** What the user has saved and what hasn't arrived yet, in this order. */
  readonly saves = new Set<SessionManager.Save>();
  /** Accounts that this phone has made, until somebody who has entered the app leaves it again. */
  readonly newAccountIds = new Set<string>();
  /** Whose removal got no answer. */
  private doubtfulId: string | undefined;
  private stopFindingOut: Stop = () => {};

  /** What ends already goes on. */
  end(type: SessionManager.EndingType): SessionManager.Ending {
    this.ending ??= { type, result: this.run(type) };
    return this.ending;
  }

  private async run(type: SessionManager.EndingType): Promise<void> {
    try {
      if (type === SessionManager.EndingType.logout) await this.finishSaves();
      await this.leaveBackend(User.currentUser?.uuid ?? '', type);
      await this.leavePhone();
    } finally {
      this.ending = undefined;
    }
    this.forgetUser();
  }

  /** The backend has ended the sign-in: the password is another now, or the account is gone. */
  async endedElsewhere(): Promise<void> {
    // Who logs out here is told of the same.
    if (this.ending) return;
    await this.leavePhone().catch(() => {});
    this.forgetUser();
  }

  private forgetUser() {
    User.currentUser = undefined;
    this.newAccountIds.clear();
    EventManager.instance.sendUserSettingsLogoutEvent();
  }

  /**
   * Whoever logs out loses nothing of what is being saved; without a connection they stay. Of one
   * item, the earlier ones come before the next, or before it is edited again.
   */
  async finishSaves(next?: { itemId: string }): Promise<void> {
    for (const save of this.saves) {
      if (save === next) return;
      if (!next || save.itemId === next.itemId) await save.try().catch(ifOffline);
    }
  }

  /** First, because it can fail: who stays signed in then still gets push messages. */
  private async leaveBackend(userId: string, type: SessionManager.EndingType): Promise<void> {
    const userTask = TaskConfigurator.instance.userTask();
    const token = await this.token();
    try {
      if (token !== undefined) await userTask.deleteToken({ token, userId }).catch(ifOffline);
      if (type === SessionManager.EndingType.removeAccount) await this.deleteUser(userId);
    } catch (error) {
      if (token !== undefined) void userTask.updateToken({ token, userId }).catch(() => {});
      throw error;
    }
  }

  private async token(): Promise<string | undefined> {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tooLate = new Promise<undefined>((resolve) => {
      timer = setTimeout(() => resolve(undefined), TOKEN_PATIENCE);
    });
    const token = await Promise.race([new RemoteNotificationsManager().fetchToken(), tooLate]);
    clearTimeout(timer);
    return token;
  }

  /** Only the answer may have been lost: then the account is gone all the same. */
  private async deleteUser(id: string): Promise<void> {
    this.stopFindingOut();
    try {
      await TaskConfigurator.instance.userTask().deleteUser(id);
    } catch (error) {
      const isUnanswered = error === OperationError.noInternetConnection;
      if (isUnanswered) this.doubtfulId = id;
      if (this.isGone(id, await readFailure(id))) return;
      if (isUnanswered) this.findOutLater(id);
      throw error;
    }
  }

  /** Who is gone is refused like who is blocked. */
  private isGone(id: string, failure: unknown): boolean {
    const { objectNotFound, disabledUser } = OperationError;
    return failure === objectNotFound || (failure === disabledUser && id === this.doubtfulId);
  }

  private findOutLater(id: string) {
    this.stopFindingOut = observeInternetReturn(() => void this.findOut(id));
  }

  private async findOut(id: string): Promise<void> {
    const failure = await readFailure(id);
    if (failure === OperationError.noInternetConnection) return;
    this.stopFindingOut();
    if (this.isGone(id, failure) && User.currentUser?.uuid === id) await this.endedElsewhere();
  }

  /** What this phone knows and shows of the user. */
  async leavePhone(): Promise<void> {
    for (const save of this.saves) save.end();
    const notifications = new RemoteNotificationsManager();
    // It can take long on a weak line. The next token waits for it, but nobody else has to.
    void notifications.deleteToken();
    await notifications.clearNotifications();
    await notifications.clearBadgeNumber();
    await new AnalyticsManager().removeUser();
    await new CrashManager().setUser();
    await TaskConfigurator.instance.authenticationTask().logout();
  }
}

/** Absent when the user can be read. */
function readFailure(id: string): Promise<unknown> {
  const reading = TaskConfigurator.instance.userTask().fetchUser(id);
  return reading.then(
    () => undefined,
    (error: unknown) => error,
  );
}

/** A user whose document is missing or refused can leave, too. */
function ifOffline(error: unknown) {
  if (error === OperationError.noInternetConnection) throw error;
}

export namespace SessionManager {
  export enum EndingType {
    logout,
    removeAccount,
  }

  export interface Save {
    /** Of the catch, comment or whatever it is. */
    readonly itemId: string;
    try(): Promise<void>;
    /** It must not be written any more: somebody else may sign in. */
    end(): void;
  }

  export interface Ending {
    type: EndingType;
    result: Promise<void>;
  }
}
