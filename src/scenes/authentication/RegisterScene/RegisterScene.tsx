import { SceneTag } from '@/core/SceneTag';
import { AuthenticationFooterView } from '../shared/AuthenticationFooterView';
import { SignInFormScene } from '../shared/SignInFormScene';
import { RegisterInteractor } from './RegisterInteractor';
import { RegisterLocalization } from './RegisterLocalization';
import { RegisterModels } from './RegisterModels';
import { RegisterPresenter } from './RegisterPresenter';
import { RegisterRouter } from './RegisterRouter';
import { RegisterStyle } from './RegisterStyle';

export class RegisterScene extends SignInFormScene<SceneTag.RegisterScene, RegisterModels.Field> {
  static readonly TAG = SceneTag.RegisterScene;
  static readonly Model = RegisterModels.Model;

  protected readonly title = RegisterLocalization.instance.title;
  protected readonly style = RegisterStyle.instance;
  protected readonly router = new RegisterRouter(this);
  protected readonly interactor = new RegisterInteractor(
    new RegisterPresenter(this.props.model),
    this.router,
  );

  protected override renderFooter() {
    return <AuthenticationFooterView interactor={this.interactor} />;
  }
}
