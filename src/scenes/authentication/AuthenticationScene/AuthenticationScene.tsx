import { Component, createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import type { SceneProps } from '@/navigation/SceneProps';
import { SceneRouter } from '@/navigation/SceneRouter';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { LogoImageView } from '@/ui/kit/images/LogoImageView';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { SceneFrame } from '@/ui/kit/navigation/SceneFrame';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { AuthenticationFooterView } from '../shared/AuthenticationFooterView';
import { AuthenticationInteractor } from './AuthenticationInteractor';
import { AuthenticationLocalization } from './AuthenticationLocalization';
import { AuthenticationModels } from './AuthenticationModels';
import { AuthenticationStyle } from './AuthenticationStyle';
import { PrimaryLargeImageTitleButton } from './PrimaryLargeImageTitleButton';

const { constant } = ApplicationConstraints;

const SOCIAL_TYPES = ['facebook', 'google', 'apple'] as const;

/** Where everybody comes in: with a social account, a new one, or the one they have. */
export class AuthenticationScene
  extends Component<AuthenticationScene.Props>
  implements AuthenticationInteractor.Displayer
{
  static readonly TAG = SceneTag.AuthenticationScene;
  static readonly Model = AuthenticationModels.Model;

  readonly modals = createRef<ModalHosts>();
  private readonly router = new SceneRouter(this);
  private readonly interactor = new AuthenticationInteractor(this, this.router);
  private readonly logo = new LogoImageView.Model(AuthenticationStyle.instance.logoImageStyle);

  override componentWillUnmount() {
    this.interactor.shouldEndScene();
  }

  displayLoadingState(type: AuthenticationModels.SocialConnectType, isLoading: boolean) {
    const button = this.props.model[type];
    button.isLoading = isLoading;
    button.viewInterface?.reload();
  }

  private renderButtons() {
    const { model } = this.props;
    return (
      <View style={styles.buttons}>
        {SOCIAL_TYPES.map((type) => (
          <PrimaryLargeImageTitleButton
            key={type}
            model={model[type]}
            onPress={() => this.interactor.shouldConnect(type)}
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
    const { loginMessageStyle, loginTitleStyle } = AuthenticationStyle.instance;
    const { loginMessage, loginTitle } = AuthenticationLocalization.instance;
    return (
      <View style={styles.login}>
        <TextView style={loginMessageStyle}>{loginMessage}</TextView>
        <TouchableView onPress={() => this.router.navigateToLogin()} style={styles.loginButton}>
          <TextView style={loginTitleStyle}>{loginTitle}</TextView>
        </TouchableView>
      </View>
    );
  }

  override render() {
    return (
      <SceneFrame modals={this.modals}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.column}>
            <LogoImageView model={this.logo} style={styles.logo} />
            <TextView style={AuthenticationStyle.instance.messageStyle}>
              {AuthenticationLocalization.instance.messageText}
            </TextView>
            {this.renderButtons()}
            {this.renderLogin()}
          </View>
          <AuthenticationFooterView router={this.router} />
        </ScrollView>
      </SceneFrame>
    );
  }
}

const styles = StyleSheet.create({
  // On the smallest phones there is more than fits.
  content: { flexGrow: 1 },
  column: { flexGrow: 1, justifyContent: 'center', marginHorizontal: constant.x16 },
  logo: { alignItems: 'center', marginBottom: constant.x24 },
  buttons: { gap: constant.x12, marginTop: constant.x24, marginBottom: constant.x12 },
  login: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: constant.x4 },
  loginButton: { height: constant.x44, justifyContent: 'center' },
});

export namespace AuthenticationScene {
  export type Props = SceneProps<SceneTag.AuthenticationScene, AuthenticationModels.Model>;
}
