import { fill } from '@/ui/kit/base/fill';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { OnboardingLocalization } from './OnboardingLocalization';
import { OnboardingStyle } from './OnboardingStyle';

const style = OnboardingStyle.instance;
const texts = OnboardingLocalization.instance;

export namespace OnboardingModels {
  export class Model {
    readonly steps = [
      {
        image: style.firstStepImage,
        title: texts.firstStepTitle,
        description: texts.firstStepDescription,
      },
      {
        image: style.secondStepImage,
        title: texts.secondStepTitle,
        description: texts.secondStepDescription,
      },
      {
        image: style.thirdStepImage,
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
