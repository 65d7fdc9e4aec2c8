import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import type { OnboardingModels } from './OnboardingModels';
import type { OnboardingPresenter } from './OnboardingPresenter';

export class OnboardingInteractor {
  constructor(
    private readonly model: OnboardingModels.Model,
    private readonly presenter: OnboardingPresenter,
    /** The introduction is in no stack: whoever shows it knows what comes after. */
    private readonly onFinish: () => void,
  ) {}

  shouldSelectStep(step: number) {
    this.presenter.presentStep(step);
  }

  shouldContinueOnboarding() {
    if (this.model.isLastStep()) this.shouldFinishOnboarding();
    else this.shouldSelectStep(this.model.currentStep + 1);
  }

  private shouldFinishOnboarding() {
    void new UserDefaultsManager().saveOnboardingCompletion(true);
    this.onFinish();
  }
}
