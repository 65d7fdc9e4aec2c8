import { SceneTag } from '@/core/SceneTag';
import { FormModel } from '@/scenes/shared/form/FormModel';
import { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { newBar } from '@/scenes/shared/PushedScene';
import type { CatchFormModels } from '../shared/form/CatchFormModels';
import { CatchFormScene } from '../shared/form/CatchFormScene';
import { EditCatchInteractor } from './EditCatchInteractor';
import { EditCatchLocalization } from './EditCatchLocalization';

/** Changes what a catch tells of the fish. Its place stays. */
export class EditCatchScene extends CatchFormScene<
  SceneTag.EditCatchScene,
  CatchFormModels.Details
> {
  static readonly TAG = SceneTag.EditCatchScene;
  static readonly Model = FormModel<CatchFormModels.Details>;

  protected readonly texts = EditCatchLocalization.form;
  protected readonly bar = newBar(this.texts.title);
  protected readonly interactor = new EditCatchInteractor(
    new FormPresenter(this.props.model),
    this.router,
    this.props.route.params.catchId,
  );
}
