import { StyleSheet } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { AuthenticationFooterView } from '../shared/AuthenticationFooterView';
import { FormPresenter } from '../shared/FormPresenter';
import { FormScene } from '../shared/FormScene';
import { LoginInteractor } from './LoginInteractor';
import { LoginLocalization } from './LoginLocalization';
import { LoginModels } from './LoginModels';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;

export class LoginScene extends FormScene<SceneTag.LoginScene, LoginModels.Field> {
  static readonly TAG = SceneTag.LoginScene;
  static readonly Model = LoginModels.Model;

  protected readonly title = LoginLocalization.instance.title;
  protected readonly interactor = new LoginInteractor(
    new FormPresenter(this.props.model),
    this.router,
  );

  protected override renderLink() {
    return (
      <TouchableView
        onPress={() => this.router.navigateToForgotPassword()}
        style={styles.forgotPassword}
      >
        <TextView style={textStyle(colors.primaryDarker, fonts.semiBold, 16)}>
          {LoginLocalization.instance.forgotPasswordTitle}
        </TextView>
      </TouchableView>
    );
  }

  protected override renderFooter() {
    return <AuthenticationFooterView router={this.router} />;
  }
}

const styles = StyleSheet.create({
  // Taller than its text, for the finger: so it reaches into the gaps around it.
  forgotPassword: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    height: constant.x44,
    marginHorizontal: constant.x16,
    marginTop: -constant.x12,
    marginBottom: -constant.x4,
  },
});
