import { SceneTag } from '@/core/SceneTag';
import { newBar } from '@/scenes/shared/PushedScene';
import { SignInFormScene } from '../shared/SignInFormScene';
import { ForgotPasswordInteractor } from './ForgotPasswordInteractor';
import { ForgotPasswordLocalization } from './ForgotPasswordLocalization';
import { ForgotPasswordModels } from './ForgotPasswordModels';
import { ForgotPasswordPresenter } from './ForgotPasswordPresenter';

export class ForgotPasswordScene extends SignInFormScene<SceneTag.ForgotPasswordScene, 'email'> {
  static readonly TAG = SceneTag.ForgotPasswordScene;
  static readonly Model = ForgotPasswordModels.Model;

  protected readonly bar = newBar(ForgotPasswordLocalization.instance.title);
  protected readonly interactor = new ForgotPasswordInteractor(
    new ForgotPasswordPresenter(this.props.model, this.router),
    this.router,
  );
}
