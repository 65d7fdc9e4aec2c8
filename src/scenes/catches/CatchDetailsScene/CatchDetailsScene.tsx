import { SceneTag } from '@/core/SceneTag';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { newDetailsBar } from '@/scenes/shared/details/DetailsScene';
import { FeedDetailsScene } from '@/scenes/shared/details/FeedDetailsScene';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { TitleValueView } from '@/ui/shared/rows/TitleValueView';
import { CatchDetailsInteractor } from './CatchDetailsInteractor';
import { CatchDetailsLocalization } from './CatchDetailsLocalization';
import { CatchDetailsModels } from './CatchDetailsModels';
import { CatchDetailsPresenter } from './CatchDetailsPresenter';
import { SpeciesListViewCell } from './SpeciesListViewCell';

export class CatchDetailsScene extends FeedDetailsScene<
  SceneTag.CatchDetailsScene,
  CatchDetailsModels.Rows
> {
  static readonly TAG = SceneTag.CatchDetailsScene;
  static readonly Model = CatchDetailsModels.Model;

  protected readonly bar = newDetailsBar(CatchDetailsLocalization.instance.title);
  protected override readonly interactor = new CatchDetailsInteractor(
    this.props.route.params.catchId,
    new CatchDetailsPresenter(this.props.model),
    this.router,
  );

  protected override renderFacts({ species, weight, length, capturedAt }: CatchDetailsModels.Rows) {
    const { weightTitle, lengthTitle, captureMomentTitle } = ApplicationLocalization.instance;
    return (
      <>
        {species && (
          <RowGroup>
            <SpeciesListViewCell species={species} />
          </RowGroup>
        )}
        <RowGroup>
          <TitleValueView title={weightTitle} value={weight} />
          <TitleValueView title={lengthTitle} value={length} />
          <TitleValueView title={captureMomentTitle} value={capturedAt} />
        </RowGroup>
      </>
    );
  }
}
