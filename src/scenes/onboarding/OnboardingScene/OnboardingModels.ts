import { fill } from '@/core/helpers/fill';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { OnboardingLocalization } from './OnboardingLocalization';

const { images } = ApplicationStyle;
const texts = OnboardingLocalization.instance;

export namespace OnboardingModels {
  export class Model {
    readonly steps = [
      {
        image: images.onboardingFirstImage,
        title: texts.firstStepTitle,
        description: texts.firstStepDescription,
      },
      {
        image: images.onboardingSecondImage,
        title: texts.secondStepTitle,
        description: texts.secondStepDescription,
      },
      {
        image: images.onboardingThirdImage,
        title: texts.thirdStepTitle,
        description: texts.thirdStepDescription,
      },
    ];
    readonly continueButton = fill(new PrimaryLargeButton.Model(), { title: texts.nextTitle });
    readonly currentStep: number = 0;

    isLastStep() {
      return this.currentStep === this.steps.length - 1;
    }
  }
}
