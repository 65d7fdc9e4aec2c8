import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import type { OnboardingModels } from './OnboardingModels';

export class OnboardingInteractor {
  private readonly userDefaultsManager = new UserDefaultsManager();

  constructor(
    private readonly model: OnboardingModels.Model,
    private readonly displayer: OnboardingInteractor.Displayer,
  ) {}

  shouldSelectStep(step: number) {
    this.model.currentStep = step;
    this.displayer.displayCurrentStep();
  }

  shouldContinueOnboarding() {
    if (!this.model.isLastStep()) {
      this.shouldSelectStep(this.model.currentStep + 1);
      return;
    }
    void this.userDefaultsManager.saveOnboardingCompletion(true);
    this.displayer.displayFinishOnboarding();
  }
}

export namespace OnboardingInteractor {
  export interface Displayer {
    displayCurrentStep(): void;
    displayFinishOnboarding(): void;
  }
}
