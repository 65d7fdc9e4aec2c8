import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { OnboardingLocalization } from './OnboardingLocalization';

const { images } = ApplicationStyle;

export namespace OnboardingModels {
  export class Model {
    private readonly texts = OnboardingLocalization.instance;

    readonly steps = [
      {
        image: images.onboardingFirstImage,
        title: this.texts.firstStepTitle,
        description: this.texts.firstStepDescription,
      },
      {
        image: images.onboardingSecondImage,
        title: this.texts.secondStepTitle,
        description: this.texts.secondStepDescription,
      },
      {
        image: images.onboardingThirdImage,
        title: this.texts.thirdStepTitle,
        description: this.texts.thirdStepDescription,
      },
    ];
    currentStep = 0;

    isLastStep() {
      return this.currentStep === this.steps.length - 1;
    }
  }
}
