import type { ReactNode } from 'react';
import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { SceneTag } from '@/core/SceneTag';
import { ImageService } from '@/data/services/images/ImageService';
import { FormScene } from '@/scenes/shared/form/FormScene';
import { StoryBlock } from '@/scenes/shared/form/StoryBlock';
import type { PostFormInteractor } from './PostFormInteractor';
import type { PostFormModels } from './PostFormModels';
import type { PostFormTexts } from './postFormTexts';

export abstract class PostFormScene<
  Tag extends SceneTag,
  Details extends PostFormModels.Details,
> extends FormScene<Tag, Details> {
  protected abstract override readonly interactor: PostFormInteractor<Details>;
  protected abstract readonly texts: PostFormTexts;

  protected override renderRows(details: Details): ReactNode {
    const { interactor: form, texts } = this;
    return (
      <StoryBlock
        form={form}
        details={details}
        texts={texts}
        ownerId={form.itemId}
        folder={ImageService.Folder.posts}
        maxLength={ApplicationLimits.CharacterCount.PostDetails.description}
      />
    );
  }
}
