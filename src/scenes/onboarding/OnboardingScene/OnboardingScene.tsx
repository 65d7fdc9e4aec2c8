import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { Pager } from '@/platform/views/Pager';
import { OnboardingFrame } from '../shared/OnboardingFrame';
import { OnboardingPageView } from '../shared/OnboardingPageView';
import { OnboardingInteractor } from './OnboardingInteractor';
import { OnboardingModels } from './OnboardingModels';
import { OnboardingPresenter } from './OnboardingPresenter';

/** What the app is for, told once on each device. */
export class OnboardingScene extends Component<OnboardingScene.Props> {
  static readonly Model = OnboardingModels.Model;

  private readonly interactor = new OnboardingInteractor(
    this.props.model,
    new OnboardingPresenter(this.props.model, this),
    () => this.props.delegate.onboardingSceneDidFinishOnboarding(this),
  );

  reload() {
    this.forceUpdate();
  }

  override render() {
    const { steps, currentStep, continueButton } = this.props.model;
    return (
      <OnboardingFrame
        button={continueButton}
        onPressButton={() => this.interactor.shouldContinueOnboarding()}
      >
        <Pager
          page={currentStep}
          slides
          onSettle={(step) => this.interactor.shouldSelectStep(step)}
          style={styles.pager}
        >
          {steps.map((step) => (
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
