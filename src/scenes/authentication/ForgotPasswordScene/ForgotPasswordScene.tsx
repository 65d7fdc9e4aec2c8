import { SceneTag } from '@/core/SceneTag';
import { SignInFormScene } from '../shared/SignInFormScene';
import { ForgotPasswordInteractor } from './ForgotPasswordInteractor';
import { ForgotPasswordLocalization } from './ForgotPasswordLocalization';
import { ForgotPasswordModels } from './ForgotPasswordModels';
import { ForgotPasswordPresenter } from './ForgotPasswordPresenter';
import { ForgotPasswordRouter } from './ForgotPasswordRouter';
import { ForgotPasswordStyle } from './ForgotPasswordStyle';

export class ForgotPasswordScene extends SignInFormScene<SceneTag.ForgotPasswordScene, 'email'> {
  static readonly TAG = SceneTag.ForgotPasswordScene;
  static readonly Model = ForgotPasswordModels.Model;

  protected readonly title = ForgotPasswordLocalization.instance.title;
  protected readonly style = ForgotPasswordStyle.instance;
  protected readonly router = new ForgotPasswordRouter(this);
  protected readonly interactor = new ForgotPasswordInteractor(
    new ForgotPasswordPresenter(this.props.model, this.router),
    this.router,
  );
}
