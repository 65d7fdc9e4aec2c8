import { SceneTag } from '@/core/SceneTag';
import { AuthenticationFooterView } from '../shared/AuthenticationFooterView';
import { FormPresenter } from '../shared/FormPresenter';
import { FormScene } from '../shared/FormScene';
import { RegisterInteractor } from './RegisterInteractor';
import { RegisterLocalization } from './RegisterLocalization';
import { RegisterModels } from './RegisterModels';

export class RegisterScene extends FormScene<SceneTag.RegisterScene, RegisterModels.Field> {
  static readonly TAG = SceneTag.RegisterScene;
  static readonly Model = RegisterModels.Model;

  protected readonly title = RegisterLocalization.instance.title;
  protected readonly interactor = new RegisterInteractor(
    new FormPresenter(this.props.model),
    this.router,
  );

  protected override renderFooter() {
    return <AuthenticationFooterView router={this.router} />;
  }
}
