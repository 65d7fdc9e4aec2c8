import { createRef, type ReactNode } from 'react';
import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { SceneTag } from '@/core/SceneTag';
import { ImageService } from '@/data/services/images/ImageService';
import { FormScene } from '@/scenes/shared/form/FormScene';
import { StoryBlock } from '@/scenes/shared/form/StoryBlock';
import { TextRow } from '@/scenes/shared/form/TextRow';
import type { FishingSpotFormInteractor } from './FishingSpotFormInteractor';
import type { FishingSpotFormModels } from './FishingSpotFormModels';
import type { FishingSpotFormTexts } from './fishingSpotFormTexts';

const { FishingSpot: limits } = ApplicationLimits.CharacterCount;

export abstract class FishingSpotFormScene<
  Tag extends SceneTag,
  Details extends FishingSpotFormModels.Details,
> extends FormScene<Tag, Details> {
  protected abstract override readonly interactor: FishingSpotFormInteractor<Details>;
  protected abstract readonly texts: FishingSpotFormTexts;
  private readonly descriptionRow = createRef<TextRow<'description'>>();

  protected override renderRows(details: Details): ReactNode {
    const { interactor: form, texts } = this;
    return (
      <StoryBlock
        form={form}
        details={details}
        texts={texts}
        ownerId={form.itemId}
        folder={ImageService.Folder.fishingSpots}
        maxLength={limits.description}
        descriptionRow={this.descriptionRow}
      >
        <TextRow
          form={form}
          name="name"
          text={details.name}
          title={texts.nameTitle}
          placeholder={texts.namePlaceholder}
          maxLength={limits.name}
          autoCapitalize="none"
          next={this.descriptionRow}
        />
      </StoryBlock>
    );
  }
}
