import { Component } from 'react';
import { SceneTag } from '@/core/SceneTag';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneProps } from '@/navigation/SceneProps';
import { SceneRouter } from '@/navigation/SceneRouter';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { OnboardingFrame } from '../shared/OnboardingFrame';
import { OnboardingPageView } from '../shared/OnboardingPageView';
import { OnboardingNotificationPermissionsInteractor } from './OnboardingNotificationPermissionsInteractor';
import { OnboardingNotificationPermissionsLocalization } from './OnboardingNotificationPermissionsLocalization';

export class OnboardingNotificationPermissionsScene
  extends Component<OnboardingNotificationPermissionsScene.Props>
  implements OnboardingNotificationPermissionsInteractor.Displayer
{
  static readonly TAG = SceneTag.OnboardingNotificationPermissionsScene;

  private readonly interactor = new OnboardingNotificationPermissionsInteractor(
    this,
    new SceneRouter(this),
  );

  override componentDidMount() {
    this.interactor.shouldFetchPermissions();
  }

  displayContinueButton() {
    this.displayButtonTitle(OnboardingNotificationPermissionsLocalization.instance.continueTitle);
  }

  displayRequestButton() {
    this.displayButtonTitle(ApplicationLocalization.instance.requestTitle);
  }

  private displayButtonTitle(title: string) {
    this.props.model.buttonTitle = title;
    this.forceUpdate();
  }

  override render() {
    const { title, description } = OnboardingNotificationPermissionsLocalization.instance;
    return (
      <OnboardingFrame
        buttonTitle={this.props.model.buttonTitle}
        onPressButton={() => this.interactor.shouldContinue()}
      >
        <OnboardingPageView
          image={ApplicationStyle.images.onboardingNotificationPermissionsImage}
          title={title}
          description={description}
        />
      </OnboardingFrame>
    );
  }
}

export namespace OnboardingNotificationPermissionsScene {
  export type Props = SceneProps<SceneTag.OnboardingNotificationPermissionsScene, Model>;

  export class Model {
    /** Absent until the permission is known. */
    buttonTitle?: string;
  }
}
