import { SceneTag } from '@/core/SceneTag';
import { FormModel } from '@/scenes/shared/form/FormModel';
import { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { placeIn } from '@/scenes/shared/form/placeIn';
import { PlaceRow } from '@/scenes/shared/form/PlaceRow';
import { newBar } from '@/scenes/shared/PushedScene';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { PostFormModels } from '../shared/form/PostFormModels';
import { PostFormScene } from '../shared/form/PostFormScene';
import { AddPostInteractor } from './AddPostInteractor';
import { AddPostLocalization } from './AddPostLocalization';
import type { AddPostModels } from './AddPostModels';

/** Says something to those who fish, and where if that matters. */
export class AddPostScene extends PostFormScene<SceneTag.AddPostScene, AddPostModels.Details> {
  static readonly TAG = SceneTag.AddPostScene;
  static readonly Model = FormModel<AddPostModels.Details>;

  protected readonly texts = AddPostLocalization.form;
  protected readonly bar = newBar(this.texts.title);
  protected readonly interactor = new AddPostInteractor(
    new FormPresenter(this.props.model),
    this.router,
    { ...PostFormModels.nothing, isLocationVisible: true },
  );

  protected override renderRows(details: AddPostModels.Details) {
    return (
      <>
        {super.renderRows(details)}
        <RowGroup>
          <PlaceRow
            {...placeIn(details)}
            placeholder={AddPostLocalization.instance.chooseFishingWaterPlaceholder}
            place={this.interactor.place}
          />
        </RowGroup>
      </>
    );
  }
}
