import { SceneTag } from '@/core/SceneTag';
import { newBar } from '@/scenes/shared/PushedScene';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { TextView } from '@/ui/kit/text/TextView';
import { AuthenticationFooterView } from '../shared/AuthenticationFooterView';
import { SignInFormPresenter } from '../shared/SignInFormPresenter';
import { SignInFormScene } from '../shared/SignInFormScene';
import { LoginInteractor } from './LoginInteractor';
import { LoginLocalization } from './LoginLocalization';
import { LoginModels } from './LoginModels';
import { LoginRouter } from './LoginRouter';
import { LoginStyle } from './LoginStyle';

export class LoginScene extends SignInFormScene<SceneTag.LoginScene, LoginModels.Field> {
  static readonly TAG = SceneTag.LoginScene;
  static readonly Model = LoginModels.Model;

  protected readonly bar = newBar(LoginLocalization.instance.title);
  protected override readonly router = new LoginRouter(this);
  protected readonly interactor = new LoginInteractor(
    new SignInFormPresenter(this.props.model),
    this.router,
  );

  protected override renderLink() {
    const { buttonStyle, titleStyle } = LoginStyle.instance.forgotPasswordCellModel;
    return (
      <TouchableView onPress={() => this.router.navigateToForgotPassword()} style={buttonStyle}>
        <TextView style={titleStyle}>{LoginLocalization.instance.forgotPasswordTitle}</TextView>
      </TouchableView>
    );
  }

  protected override renderFooter() {
    return <AuthenticationFooterView interactor={this.interactor} />;
  }
}
