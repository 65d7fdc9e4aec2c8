import { Component } from 'react';
import { generateUuid } from '@/core/helpers/identifiers';
import { SceneTag } from '@/core/SceneTag';
import { AuthenticationStackNavigator } from '@/navigation/shell/AuthenticationStackNavigator';
import { MainStackNavigator } from '@/navigation/shell/MainStackNavigator';
import { OnboardingScene } from '@/scenes/onboarding/OnboardingScene/OnboardingScene';
import { ApplicationInteractor } from './ApplicationInteractor';
import { ApplicationModels } from './ApplicationModels';
import { ApplicationPresenter } from './ApplicationPresenter';
import { NoInternetSplashScene } from './NoInternetSplashScene';
import { SplashScene } from './SplashScene';

const { SceneType } = ApplicationModels;

/** The root of everything on screen: shows one of the top-level scenes. */
export class ApplicationScene
  extends Component
  implements NoInternetSplashScene.Delegate, OnboardingScene.Delegate
{
  private readonly model = new ApplicationModels.Model();
  private readonly interactor = new ApplicationInteractor(
    this.model,
    new ApplicationPresenter(this.model, this),
  );

  override componentDidMount() {
    this.interactor.shouldSetupScene();
  }

  override componentWillUnmount() {
    this.interactor.lifetime.end();
  }

  reload() {
    this.forceUpdate();
  }

  noInternetSplashSceneOnTapRetry() {
    void this.interactor.shouldFetchInternetConnectionState();
  }

  onboardingSceneDidFinishOnboarding() {
    this.interactor.shouldSelectScene(SceneType.authentication);
  }

  // Splashes and onboarding begin anew at every drawing; a stack stays while its type is shown.
  override render() {
    switch (this.model.sceneType) {
      case SceneType.splash:
        return <SplashScene key={generateUuid()} />;
      case SceneType.noInternetSplash:
        return <NoInternetSplashScene key={generateUuid()} delegate={this} />;
      case SceneType.onboarding:
        return (
          <OnboardingScene
            key={generateUuid()}
            model={new OnboardingScene.Model()}
            delegate={this}
          />
        );
      case SceneType.onboardingPermissions:
        return (
          <AuthenticationStackNavigator
            key={SceneType.onboardingPermissions}
            initialRouteName={SceneTag.OnboardingNotificationPermissionsScene}
          />
        );
      case SceneType.authentication:
        return (
          <AuthenticationStackNavigator
            key={SceneType.authentication}
            initialRouteName={SceneTag.AuthenticationScene}
          />
        );
      case SceneType.main:
        return <MainStackNavigator />;
    }
  }
}
