import { createRef } from 'react';
import { ScrollView, View } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import type { SceneProps } from '@/navigation/SceneProps';
import { RoutedScene } from '@/scenes/shared/RoutedScene';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LogoImageView } from '@/ui/kit/images/LogoImageView';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { SceneFrame } from '@/ui/kit/navigation/SceneFrame';
import { TextView } from '@/ui/kit/text/TextView';
import { AuthenticationFooterView } from '../shared/AuthenticationFooterView';
import { AuthenticationInteractor } from './AuthenticationInteractor';
import { AuthenticationLocalization } from './AuthenticationLocalization';
import { AuthenticationModels } from './AuthenticationModels';
import { AuthenticationPresenter } from './AuthenticationPresenter';
import { AuthenticationRouter } from './AuthenticationRouter';
import { AuthenticationStyle } from './AuthenticationStyle';
import { PrimaryLargeImageTitleButton } from './PrimaryLargeImageTitleButton';

const SOCIAL_TYPES = ['facebook', 'google', 'apple'] as const;

/** Where everybody comes in: with a social account, a new one, or the one they have. */
export class AuthenticationScene extends RoutedScene<
  SceneProps<SceneTag.AuthenticationScene, AuthenticationModels.Model>
> {
  static readonly TAG = SceneTag.AuthenticationScene;
  static readonly Model = AuthenticationModels.Model;

  readonly modals = createRef<ModalHosts>();
  private readonly style = AuthenticationStyle.instance;
  protected override readonly router = new AuthenticationRouter(this);
  protected override readonly interactor = new AuthenticationInteractor(
    new AuthenticationPresenter(this.props.model),
    this.router,
  );

  private renderButtons() {
    const { model } = this.props;
    return (
      <View style={this.style.layout.buttons}>
        {SOCIAL_TYPES.map((type) => (
          <PrimaryLargeImageTitleButton
            key={type}
            model={model[type]}
            onPress={() => this.interactor.shouldContinueWith(type)}
          />
        ))}
        <PrimaryLargeImageTitleButton
          model={model.email}
          onPress={() => this.router.navigateToRegister()}
        />
      </View>
    );
  }

  private renderLogin() {
    const { layout, loginButtonModel } = this.style;
    const { loginMessage, loginTitle } = AuthenticationLocalization.instance;
    return (
      <View style={layout.login}>
        <TextView style={loginButtonModel.messageStyle}>{loginMessage}</TextView>
        <TouchableView onPress={() => this.router.navigateToLogin()} style={layout.loginButton}>
          <TextView style={loginButtonModel.titleStyle}>{loginTitle}</TextView>
        </TouchableView>
      </View>
    );
  }

  override render() {
    const { layout, messageStyle } = this.style;
    return (
      <SceneFrame modals={this.modals}>
        <ScrollView contentContainerStyle={layout.content}>
          <View style={layout.column}>
            <LogoImageView logo={this.style.logoImageStyle} style={layout.logo} />
            <TextView style={messageStyle}>
              {AuthenticationLocalization.instance.messageText}
            </TextView>
            {this.renderButtons()}
            {this.renderLogin()}
          </View>
          <AuthenticationFooterView interactor={this.interactor} />
        </ScrollView>
      </SceneFrame>
    );
  }
}
