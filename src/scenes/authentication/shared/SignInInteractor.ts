import { Configuration } from '@/core/Configuration';
import { OperationError } from '@/core/OperationError';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { showErrorAlert } from '@/ui/shared/alerts/showErrorAlert';

/** Asks for one thing at a time. What comes after is forgotten when the screen has closed. */
export abstract class SignInInteractor<Router extends SceneRouter = SceneRouter> {
  private isBusy = false;
  private isEnded = false;

  constructor(protected readonly router: Router) {}

  shouldEndScene() {
    this.isEnded = true;
  }

  shouldNavigateToTermsAndConditions() {
    this.router.openUrl(Configuration.instance.termsAndConditionsUrl);
  }

  shouldNavigateToPrivacyPolicy() {
    this.router.openUrl(Configuration.instance.privacyPolicyUrl);
  }

  /** The work answers with what is to happen next. */
  protected async ask(work: () => Promise<() => void>, showBusy: (isBusy: boolean) => void) {
    if (this.isBusy || this.isEnded) return;
    this.isBusy = true;
    showBusy(true);
    const goOn = await work().catch((error: unknown) => () => this.showError(error));
    this.isBusy = false;
    showBusy(false);
    if (!this.isEnded) goOn();
  }

  private showError(thrown: unknown) {
    const error = OperationError.fromError(thrown);
    if (error !== OperationError.authUserCancelled) showErrorAlert(this.router, error);
  }
}
