import { SceneTag } from '@/core/SceneTag';
import { FormModel } from '@/scenes/shared/form/FormModel';
import { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import type { PostFormModels } from '../shared/form/PostFormModels';
import { PostFormScene } from '../shared/form/PostFormScene';
import { EditPostInteractor } from './EditPostInteractor';
import { EditPostLocalization } from './EditPostLocalization';

/** Changes the words and photos of a post. Its place stays. */
export class EditPostScene extends PostFormScene<SceneTag.EditPostScene, PostFormModels.Details> {
  static readonly TAG = SceneTag.EditPostScene;
  static readonly Model = FormModel<PostFormModels.Details>;

  protected readonly texts = EditPostLocalization.form;
  protected readonly bar = newBar(this.texts.title);
  protected readonly interactor = new EditPostInteractor(
    new FormPresenter(this.props.model),
    this.router,
    this.props.route.params,
  );
}
