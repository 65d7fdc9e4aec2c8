import { SceneTag } from '@/core/SceneTag';
import type { FishingWater } from '@/data/models/FishingWater';
import { newBar } from '@/scenes/shared/PushedScene';
import { SearchModel } from '@/scenes/shared/search/SearchModel';
import { SearchScene } from '@/scenes/shared/search/SearchScene';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import { WaterNameCell } from '@/ui/shared/rows/WaterNameCell';
import { SearchFishingWatersInteractor } from './SearchFishingWatersInteractor';
import { SearchFishingWatersLocalization } from './SearchFishingWatersLocalization';
import { SearchFishingWatersPresenter } from './SearchFishingWatersPresenter';

const texts = SearchFishingWatersLocalization.instance;

/** Finds lakes and rivers by the words in their names. */
export class SearchFishingWatersScene extends SearchScene<
  SceneTag.SearchFishingWatersScene,
  FishingWater
> {
  static readonly TAG = SceneTag.SearchFishingWatersScene;
  static readonly Model = SearchModel<FishingWater>;

  protected readonly bar = newBar(texts.title);
  protected readonly texts = texts;
  private readonly presenter = new SearchFishingWatersPresenter(this.props.model);
  protected readonly interactor = new SearchFishingWatersInteractor(this.presenter, this.router);

  private readonly openWater = (id: string) => this.router.navigateToFishingWaterDetails(id);

  protected override renderCell(water: FishingWater) {
    return (
      <UnderlinedRow>
        <WaterNameCell model={this.presenter.cell(water)} onPress={this.openWater} />
      </UnderlinedRow>
    );
  }
}
