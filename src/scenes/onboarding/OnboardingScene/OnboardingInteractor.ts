import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import type { OnboardingModels } from './OnboardingModels';
import type { OnboardingPresenter } from './OnboardingPresenter';
import type { OnboardingRouter } from './OnboardingRouter';

export class OnboardingInteractor {
  private readonly userDefaultsManager = new UserDefaultsManager();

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
    void this.userDefaultsManager.saveOnboardingCompletion(true);
    this.router.dismissScene();
  }
}
