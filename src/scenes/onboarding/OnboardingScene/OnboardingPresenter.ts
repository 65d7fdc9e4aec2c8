import { fill } from '@/core/helpers/fill';
import { OnboardingLocalization } from './OnboardingLocalization';
import type { OnboardingModels } from './OnboardingModels';
import type { OnboardingScene } from './OnboardingScene';

export class OnboardingPresenter {
  constructor(
    private readonly model: OnboardingModels.Model,
    private readonly scene: OnboardingScene,
  ) {}

  presentStep(step: number) {
    const { nextTitle, continueTitle } = OnboardingLocalization.instance;
    const { continueButton } = fill(this.model, { currentStep: step });
    fill(continueButton, { title: this.model.isLastStep() ? continueTitle : nextTitle });
    this.scene.reload();
  }
}
