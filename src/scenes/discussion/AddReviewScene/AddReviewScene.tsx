import { ApplicationLimits } from '@/core/ApplicationLimits';
import { SceneTag } from '@/core/SceneTag';
import { ImageService } from '@/data/services/images/ImageService';
import { FormBlock } from '@/scenes/shared/form/FormBlock';
import { FormModel } from '@/scenes/shared/form/FormModel';
import { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { FormScene } from '@/scenes/shared/form/FormScene';
import { PhotosRow } from '@/scenes/shared/form/PhotosRow';
import { TextRow } from '@/scenes/shared/form/TextRow';
import { newBar } from '@/scenes/shared/PushedScene';
import { AddReviewInteractor } from './AddReviewInteractor';
import { AddReviewLocalization } from './AddReviewLocalization';
import type { AddReviewModels } from './AddReviewModels';
import { RatingRow } from './RatingRow';

const { instance: texts } = AddReviewLocalization;

/** Gives a fishing water or a fishing spot its stars. */
export class AddReviewScene extends FormScene<SceneTag.AddReviewScene, AddReviewModels.Details> {
  static readonly TAG = SceneTag.AddReviewScene;
  static readonly Model = FormModel<AddReviewModels.Details>;

  protected readonly bar = newBar(texts.title);
  protected readonly interactor = new AddReviewInteractor(
    this.props.route.params,
    new FormPresenter(this.props.model),
    this.router,
  );

  protected override renderRows({ rating, text, images }: AddReviewModels.Details) {
    const { interactor: form } = this;
    return (
      <>
        <FormBlock>
          <RatingRow form={form} rating={rating} />
        </FormBlock>
        <FormBlock>
          <TextRow
            form={form}
            name="text"
            text={text}
            title={texts.descriptionTitle}
            placeholder={texts.descriptionPlaceholder}
            maxLength={ApplicationLimits.CharacterCount.Review.description}
            multiline
          />
          <PhotosRow
            images={images}
            ownerId={form.itemId}
            folder={ImageService.Folder.reviews}
            slots={form.slots}
          />
        </FormBlock>
      </>
    );
  }
}
