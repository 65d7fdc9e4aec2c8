import { CrashManager } from '@/core/CrashManager';
import { AnalyticsManager } from '@/core/managers/AnalyticsManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { OperationError } from '@/core/OperationError';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { User } from '@/data/models/User';

/** Turns an account, which knows no more than the sign-in told, into the app's user. */
export class SignInWorker {
  private static lastTurn = Promise.resolve();
  /** How many have succeeded since the app was started. */
  protected static signIns = 0;

  protected readonly authenticationTask = TaskConfigurator.instance.authenticationTask();
  protected readonly userTask = TaskConfigurator.instance.userTask();
  private readonly analyticsManager = new AnalyticsManager();
  private readonly crashManager = new CrashManager();
  private readonly userDefaultsManager = new UserDefaultsManager();

  protected async takeTurn(signIn: () => Promise<User>): Promise<User> {
    const endTurn = await this.beginTurn();
    return signIn().finally(endTurn);
  }

  /**
   * People are signed in one after another, whatever screen asked: a sign-in that was left would
   * otherwise end late, and take the place of the next one.
   */
  protected async beginTurn(): Promise<() => void> {
    const { lastTurn } = SignInWorker;
    let endTurn = () => {};
    SignInWorker.lastTurn = new Promise((resolve) => {
      endTurn = resolve;
    });
    await lastTurn;
    return endTurn;
  }

  /** The connection may have broken before an account got its user: then it gets one now. */
  protected async fetchUserDetails(account: User): Promise<User> {
    const user = await this.findUser(account);
    return user ? this.introduce(user) : this.createUser(account);
  }

  /** Whoever shared the last opened link has brought the user here. */
  protected async createUser(account: User): Promise<User> {
    const { uuid: id, email, firstName, lastName } = account;
    const username = account.username ?? User.randomUsername(account);
    const share = await this.userDefaultsManager.fetchShare();
    const referrerId = share?.referrerId;
    const names = { email, firstName, lastName, username };
    const user = await this.userTask.createUser({ id, ...names, referrerId });
    return this.introduce(user);
  }

  protected async findUser({ uuid = '' }: User): Promise<User | undefined> {
    try {
      return await this.userTask.fetchUser(uuid);
    } catch (error) {
      if (error === OperationError.objectNotFound) return undefined;
      throw error;
    }
  }

  protected async introduce(user: User): Promise<User> {
    SignInWorker.signIns += 1;
    await this.analyticsManager.setUser(user);
    await this.crashManager.setUser(user);
    return user;
  }
}
