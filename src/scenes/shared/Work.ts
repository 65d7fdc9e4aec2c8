import { OperationError } from '@/core/OperationError';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { showErrorAlert } from '@/ui/shared/alerts/showErrorAlert';
import { PendingSave } from './PendingSave';

/** What a screen does one at a time: with a spinner meanwhile, and an alert if it fails. */
export class Work {
  isBusy = false;

  constructor(private readonly router: SceneRouter) {}

  /**
   * The work may answer with what is to happen next, which is forgotten when the screen has closed.
   * What must happen all the same belongs into the work itself.
   */
  async do(
    work: () => Promise<(() => void) | void>,
    showBusy: (isBusy: boolean) => void = () => {},
  ): Promise<void> {
    const { lifetime } = this.router;
    if (this.isBusy || lifetime.hasEnded) return;
    this.isBusy = true;
    showBusy(true);
    const goOn = await work().catch((error: unknown) => () => this.showError(error));
    this.isBusy = false;
    showBusy(false);
    if (!lifetime.hasEnded) goOn?.();
  }

  /** Part of the work: whoever leaves meanwhile loses nothing of what they have entered. */
  async save(
    itemId: string,
    write: (save: PendingSave) => Promise<void>,
    /** Without an answer it may have arrived all the same. */
    onDoubt: () => void = () => {},
  ): Promise<void> {
    try {
      await new PendingSave(itemId, write, this.router.lifetime).try();
    } catch (error) {
      if (error === OperationError.noInternetConnection) onDoubt();
      throw error;
    }
  }

  private showError(thrown: unknown) {
    const error = OperationError.fromError(thrown);
    if (error !== OperationError.authUserCancelled) showErrorAlert(this.router, error);
  }
}
