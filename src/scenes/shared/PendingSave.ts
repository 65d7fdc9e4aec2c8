import { Lifetime } from '@/core/Lifetime';
import { SessionManager } from '@/core/managers/SessionManager';
import { OperationError } from '@/core/OperationError';
import { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { showErrorAlert } from '@/ui/shared/alerts/showErrorAlert';
import { SecondTry } from './SecondTry';

/**
 * What a user has saved on some screen. Once that has closed, nobody else would try again: without a
 * signal it then waits for one, and any other failure is told above whatever is open.
 */
export class PendingSave implements SessionManager.Save {
  private readonly lifetime = new Lifetime();
  private readonly secondTry = new SecondTry(this.lifetime);
  private attempt: Promise<void> | undefined;
  /** Nobody has pressed anything: what was changed since, on another phone for instance, counts. */
  isRetry = false;

  constructor(
    readonly itemId: string,
    private readonly write: (save: PendingSave) => Promise<void>,
    private readonly screen: Lifetime,
  ) {
    SessionManager.instance.saves.add(this);
  }

  /** Whoever asks while it is being tried gets the same answer. */
  try(): Promise<void> {
    this.attempt ??= this.run().finally(() => {
      this.attempt = undefined;
    });
    return this.attempt;
  }

  end() {
    SessionManager.instance.saves.delete(this);
    this.lifetime.end();
  }

  private async run(): Promise<void> {
    try {
      await SessionManager.instance.finishSaves(this);
      await this.write(this);
      this.end();
    } catch (thrown) {
      const error = OperationError.fromError(thrown);
      if (this.screen.hasEnded) this.handleFailure(error);
      else this.end();
      throw error;
    }
  }

  private handleFailure(error: OperationError) {
    if (error === OperationError.noInternetConnection) {
      this.isRetry = true;
      this.secondTry.wait(() => void this.try().catch(() => {}));
      return;
    }
    this.tell(error);
    this.end();
  }

  /** Whoever has signed in since has nothing to do with it. */
  tell(error: OperationError) {
    const isSignedIn = SessionManager.instance.saves.has(this);
    const modals = ModalHosts.overApp.current;
    const alert = modals?.alert.current;
    if (isSignedIn && alert) modals.whenFree(() => showErrorAlert(alert, error));
  }
}
