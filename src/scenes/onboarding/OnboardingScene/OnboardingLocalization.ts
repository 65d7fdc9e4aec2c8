import { localizedTexts } from '@/localization/localizedTexts';

export class OnboardingLocalization {
  static readonly instance = localizedTexts({
    firstStepTitle: 'Onboarding.scene.first.step.title',
    firstStepDescription: 'Onboarding.scene.first.step.description',
    secondStepTitle: 'Onboarding.scene.second.step.title',
    secondStepDescription: 'Onboarding.scene.second.step.description',
    thirdStepTitle: 'Onboarding.scene.third.step.title',
    thirdStepDescription: 'Onboarding.scene.third.step.description',
    nextTitle: 'Onboarding.scene.next.title',
    continueTitle: 'Onboarding.scene.continue.title',
  });
}
