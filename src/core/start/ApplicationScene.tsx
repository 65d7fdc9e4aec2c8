import { Component } from 'react';
import { EventManager } from '@/core/EventManager';
import { generateUuid } from '@/core/helpers/identifiers';
import { SceneTag } from '@/core/SceneTag';
import { AuthenticationStackNavigator } from '@/navigation/shell/AuthenticationStackNavigator';
import { MainStackNavigator } from '@/navigation/shell/MainStackNavigator';
import { OnboardingScene } from '@/scenes/onboarding/OnboardingScene/OnboardingScene';
import { ApplicationInteractor } from './ApplicationInteractor';
import { ApplicationModels } from './ApplicationModels';
import { ApplicationPresenter } from './ApplicationPresenter';
import { ApplicationRouter } from './ApplicationRouter';
import { NoInternetSplashScene } from './NoInternetSplashScene';
import { SplashScene } from './SplashScene';

const { SceneType } = ApplicationModels;

/** The root of everything on screen: shows one of the top-level scenes. */
export class ApplicationScene
  extends Component
  implements
    ApplicationPresenter.Displayer,
    NoInternetSplashScene.Delegate,
    OnboardingScene.Delegate
{
  private readonly eventManager = EventManager.instance;
  private readonly interactor = new ApplicationInteractor(new ApplicationPresenter(this));
  private readonly router = new ApplicationRouter(this.interactor);
  private sceneType = SceneType.splash;

  override componentDidMount() {
    this.eventManager.observeAuthenticationConnectEvent(this.router.navigateToMain);
    this.eventManager.observeOnboardingPermissionsCompleteEvent(this.router.navigateToMain);
    this.eventManager.observeLoginEvent(this.router.navigateToMain);
    this.eventManager.observeUserSettingsLogoutEvent(this.router.navigateToAuthentication);
    this.eventManager.observeUserSettingsRemoveAccountEvent(this.router.navigateToAuthentication);
    this.interactor.shouldSelectScene({ type: SceneType.splash });
    void this.interactor.shouldSetupConfiguration();
  }

  override componentWillUnmount() {
    this.interactor.shouldRemoveInternetConnectionState();
    this.eventManager.removeAuthenticationConnectListener(this.router.navigateToMain);
    this.eventManager.removeOnboardingPermissionsCompleteListener(this.router.navigateToMain);
    this.eventManager.removeLoginListener(this.router.navigateToMain);
    this.eventManager.removeUserSettingsLogoutListener(this.router.navigateToAuthentication);
    this.eventManager.removeUserSettingsRemoveAccountListener(this.router.navigateToAuthentication);
  }

  displaySetupScene({ type }: ApplicationModels.SetupScene.ViewModel) {
    this.sceneType = type;
    this.reload();
  }

  reload() {
    this.forceUpdate();
  }

  noInternetSplashSceneOnTapRetry() {
    this.interactor.shouldFetchInternetConnectionState();
  }

  onboardingSceneDidFinishOnboarding() {
    this.router.navigateToAuthentication();
  }

  // Splashes and onboarding begin anew at every drawing; a stack stays while its type is shown.
  override render() {
    switch (this.sceneType) {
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
