import type { OnboardingModels } from './OnboardingModels';
import type { OnboardingPresenter } from './OnboardingPresenter';
import type { OnboardingRouter } from './OnboardingRouter';
import { OnboardingWorker } from './OnboardingWorker';

export class OnboardingInteractor {
  private readonly worker = new OnboardingWorker();

  constructor(
    private readonly model: OnboardingModels.Model,
    private readonly presenter: OnboardingPresenter,
    private readonly router: OnboardingRouter,
  ) {}

  shouldSelectStep(step: number) {
    this.presenter.presentStep(step);
  }

  shouldContinueOnboarding() {
    if (this.model.isLastStep()) this.shouldFinishOnboarding();
    else this.shouldSelectStep(this.model.currentStep + 1);
  }

  private shouldFinishOnboarding() {
    void this.worker.saveOnboardingCompletion(true);
    this.router.dismissScene();
  }
}
