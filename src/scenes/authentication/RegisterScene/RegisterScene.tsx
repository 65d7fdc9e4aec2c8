import { SceneTag } from '@/core/SceneTag';
import { newBar } from '@/scenes/shared/PushedScene';
import { AuthenticationFooterView } from '../shared/AuthenticationFooterView';
import { SignInFormPresenter } from '../shared/SignInFormPresenter';
import { SignInFormScene } from '../shared/SignInFormScene';
import { RegisterInteractor } from './RegisterInteractor';
import { RegisterLocalization } from './RegisterLocalization';
import { RegisterModels } from './RegisterModels';

export class RegisterScene extends SignInFormScene<SceneTag.RegisterScene, RegisterModels.Field> {
  static readonly TAG = SceneTag.RegisterScene;
  static readonly Model = RegisterModels.Model;

  protected readonly bar = newBar(RegisterLocalization.instance.title);
  protected readonly interactor = new RegisterInteractor(
    new SignInFormPresenter(this.props.model),
    this.router,
  );

  protected override renderFooter() {
    return <AuthenticationFooterView interactor={this.interactor} />;
  }
}
