import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { Pager } from '@/platform/Pager';
import { OnboardingFrame } from '../shared/OnboardingFrame';
import { OnboardingPageView } from '../shared/OnboardingPageView';
import { OnboardingInteractor } from './OnboardingInteractor';
import { OnboardingLocalization } from './OnboardingLocalization';
import { OnboardingModels } from './OnboardingModels';

/** What the app is for, told once on each device. */
export class OnboardingScene
  extends Component<OnboardingScene.Props>
  implements OnboardingInteractor.Displayer
{
  static readonly Model = OnboardingModels.Model;

  private readonly interactor = new OnboardingInteractor(this.props.model, this);

  displayCurrentStep() {
    this.forceUpdate();
  }

  displayFinishOnboarding() {
    this.props.delegate.onboardingSceneDidFinishOnboarding(this);
  }

  override render() {
    const { model } = this.props;
    const { nextTitle, continueTitle } = OnboardingLocalization.instance;
    return (
      <OnboardingFrame
        buttonTitle={model.isLastStep() ? continueTitle : nextTitle}
        onPressButton={() => this.interactor.shouldContinueOnboarding()}
      >
        <Pager
          page={model.currentStep}
          onSettle={(step) => this.interactor.shouldSelectStep(step)}
          style={styles.pager}
        >
          {model.steps.map((step) => (
            <OnboardingPageView key={step.title} {...step} />
          ))}
        </Pager>
      </OnboardingFrame>
    );
  }
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
});

export namespace OnboardingScene {
  export interface Props {
    model: OnboardingModels.Model;
    delegate: Delegate;
  }
  export interface Delegate {
    onboardingSceneDidFinishOnboarding(scene: OnboardingScene): void;
  }
}
