import type { ReactNode } from 'react';
import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { SceneTag } from '@/core/SceneTag';
import { ImageService } from '@/data/services/images/ImageService';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { FormScene } from '@/scenes/shared/form/FormScene';
import { StoryBlock } from '@/scenes/shared/form/StoryBlock';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import type { CatchFormInteractor } from './CatchFormInteractor';
import type { CatchFormModels } from './CatchFormModels';
import type { CatchFormTexts } from './catchFormTexts';
import { MomentRow } from './MomentRow';
import { NumberRow } from './NumberRow';
import { RecordRow } from './RecordRow';
import { SpeciesRow } from './SpeciesRow';

const { CharacterCount, Units } = ApplicationLimits;

export abstract class CatchFormScene<
  Tag extends SceneTag,
  Details extends CatchFormModels.Details,
> extends FormScene<Tag, Details> {
  protected abstract override readonly interactor: CatchFormInteractor<Details>;
  protected abstract readonly texts: CatchFormTexts;

  protected override renderRows(details: Details): ReactNode {
    const { interactor: form, texts } = this;
    const { weightTitle, lengthTitle } = ApplicationLocalization.instance;
    return (
      <>
        <StoryBlock
          form={form}
          details={details}
          texts={texts}
          ownerId={form.itemId}
          folder={ImageService.Folder.catches}
          maxLength={CharacterCount.CatchDetails.description}
        />
        <RowGroup>
          <SpeciesRow
            form={form}
            species={details.species}
            placeholder={texts.speciesPlaceholder}
          />
        </RowGroup>
        <RowGroup>
          <NumberRow
            form={form}
            name="weight"
            text={details.weight}
            title={weightTitle}
            placeholder={texts.weightPlaceholder}
            unit={Units.kg}
          />
          <NumberRow
            form={form}
            name="length"
            text={details.length}
            title={lengthTitle}
            placeholder={texts.lengthPlaceholder}
            unit={Units.cm}
          />
          <MomentRow
            form={form}
            capturedAt={details.capturedAt}
            openedAt={details.openedAt}
            images={details.images}
            noMomentText={texts.noCaptureMoment}
          />
          <RecordRow
            form={form}
            title={texts.personalRecordTitle}
            isPersonalRecord={details.isPersonalRecord}
          />
        </RowGroup>
      </>
    );
  }
}
