import { StyleSheet } from 'react-native';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { images } = ApplicationStyle;

export class OnboardingStyle {
  static readonly instance = new OnboardingStyle();

  readonly firstStepImage = images.onboardingFirstImage;
  readonly secondStepImage = images.onboardingSecondImage;
  readonly thirdStepImage = images.onboardingThirdImage;

  readonly layout = StyleSheet.create({
    pager: { flex: 1 },
  });
}
