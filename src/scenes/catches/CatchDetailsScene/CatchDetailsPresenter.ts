import { ApplicationLimits } from '@/core/ApplicationLimits';
import { Feed } from '@/data/models/Feed';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { formatNumber } from '@/localization/formatNumber';
import { FeedDetailsPresenter } from '@/scenes/shared/details/FeedDetailsPresenter';
import type { WaterOnMap } from '@/scenes/shared/details/WaterOnMap';
import { SpeciesPresenter } from '@/ui/shared/presenters/SpeciesPresenter';
import { CatchDetailsLocalization } from './CatchDetailsLocalization';
import type { CatchDetailsModels } from './CatchDetailsModels';

const { Units } = ApplicationLimits;

export class CatchDetailsPresenter extends FeedDetailsPresenter<CatchDetailsModels.Rows> {
  protected override readonly texts = CatchDetailsLocalization.instance;
  private readonly speciesPresenter = new SpeciesPresenter();

  override present(feed: Feed, water: WaterOnMap) {
    const { weightText, undefinedWeightText, lengthText, undefinedLengthText } =
      ApplicationLocalization.instance;
    this.presentRows({
      ...this.feedRows(feed, water),
      species: feed.species.length > 0 ? this.speciesPresenter.tiles(feed.species) : undefined,
      weight: measureText(feed.weight, Units.kg, weightText, undefinedWeightText),
      length: measureText(feed.length, Units.cm, lengthText, undefinedLengthText),
      capturedAt: Feed.localizedCapturedAt(feed.capturedAt),
    });
  }
}

function measureText(
  measure: number | undefined,
  unit: string,
  textOf: (number: string, unit: string) => string,
  unknownText: string,
): string {
  return measure === undefined ? unknownText : textOf(formatNumber(measure, 2), unit);
}
