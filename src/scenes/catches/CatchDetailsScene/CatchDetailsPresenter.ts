import { ApplicationLimits } from '@/core/ApplicationLimits';
import { Feed } from '@/data/models/Feed';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { formatNumber } from '@/localization/formatNumber';
import { FeedDetailsPresenter } from '@/scenes/shared/details/FeedDetailsPresenter';
import type { WaterOnMap } from '@/scenes/shared/details/WaterOnMap';
import { SpeciesPresenter } from '@/ui/shared/presenters/SpeciesPresenter';
import { TitleValueView } from '@/ui/shared/rows/TitleValueView';
import { TitleValueViewCell } from '@/ui/shared/rows/TitleValueViewCell';
import { CatchDetailsLocalization } from './CatchDetailsLocalization';
import type { CatchDetailsModels } from './CatchDetailsModels';
import { SpeciesListViewCell } from './SpeciesListViewCell';

const { Units } = ApplicationLimits;

export class CatchDetailsPresenter extends FeedDetailsPresenter<CatchDetailsModels.Rows> {
  protected override readonly texts = CatchDetailsLocalization.instance;
  private readonly speciesPresenter = new SpeciesPresenter();

  override present(feed: Feed, water: WaterOnMap) {
    const { speciesTitle, captureMomentTitle } = ApplicationLocalization.instance;
    const species = new SpeciesListViewCell.Model(this.speciesPresenter.listModel(feed.species));
    species.title = speciesTitle;
    this.presentRows({
      ...this.feedRows(feed, water),
      species: feed.species.length > 0 ? species : undefined,
      weight: this.weight(feed.weight),
      length: this.length(feed.length),
      capturedAt: titleValue(captureMomentTitle, Feed.localizedCapturedAt(feed.capturedAt)),
    });
  }

  private weight(weight: number | undefined): TitleValueViewCell.Model {
    const { weightTitle, weightText, undefinedWeightText } = ApplicationLocalization.instance;
    const isKnown = weight !== undefined;
    const value = isKnown ? weightText(formatNumber(weight, 2), Units.kg) : undefinedWeightText;
    return titleValue(weightTitle, value);
  }

  private length(length: number | undefined): TitleValueViewCell.Model {
    const { lengthTitle, lengthText, undefinedLengthText } = ApplicationLocalization.instance;
    const isKnown = length !== undefined;
    const value = isKnown ? lengthText(formatNumber(length, 2), Units.cm) : undefinedLengthText;
    return titleValue(lengthTitle, value);
  }
}

function titleValue(title: string, value: string | undefined): TitleValueViewCell.Model {
  return new TitleValueViewCell.Model(new TitleValueView.Model(title, value));
}
