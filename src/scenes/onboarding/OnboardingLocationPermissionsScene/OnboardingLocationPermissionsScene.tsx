import { Component } from 'react';
import { SceneTag } from '@/core/SceneTag';
import type { SceneProps } from '@/navigation/SceneProps';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { OnboardingFrame } from '../shared/OnboardingFrame';
import { OnboardingPageView } from '../shared/OnboardingPageView';
import { OnboardingLocationPermissionsInteractor } from './OnboardingLocationPermissionsInteractor';
import { OnboardingLocationPermissionsLocalization } from './OnboardingLocationPermissionsLocalization';

export class OnboardingLocationPermissionsScene extends Component<OnboardingLocationPermissionsScene.Props> {
  static readonly TAG = SceneTag.OnboardingLocationPermissionsScene;

  private readonly interactor = new OnboardingLocationPermissionsInteractor();

  override componentDidMount() {
    this.interactor.shouldFetchPermissions();
  }

  override render() {
    const { title, description, continueTitle } =
      OnboardingLocationPermissionsLocalization.instance;
    return (
      <OnboardingFrame
        buttonTitle={continueTitle}
        onPressButton={() => this.interactor.shouldContinue()}
      >
        <OnboardingPageView
          image={ApplicationStyle.images.onboardingLocationPermissionsImage}
          title={title}
          description={description}
        />
      </OnboardingFrame>
    );
  }
}

export namespace OnboardingLocationPermissionsScene {
  export type Props = SceneProps<SceneTag.OnboardingLocationPermissionsScene, Model>;

  export class Model {}
}
