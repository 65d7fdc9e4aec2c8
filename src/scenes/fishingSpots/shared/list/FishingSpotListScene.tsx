import type { SceneTag } from '@/core/SceneTag';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ListScene } from '@/scenes/shared/list/ListScene';
import type { ListTexts } from '@/scenes/shared/list/listTexts';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import type { FishingSpotListInteractor } from './FishingSpotListInteractor';
import type { FishingSpotListPresenter } from './FishingSpotListPresenter';
import { FishingSpotsItemCell } from './FishingSpotsItemCell';

export abstract class FishingSpotListScene<Tag extends SceneTag> extends ListScene<
  Tag,
  FishingSpot
> {
  static readonly Model = ListPresenter.Model<FishingSpot>;

  protected abstract readonly texts: ListTexts;
  protected abstract readonly presenter: FishingSpotListPresenter;
  protected abstract override readonly interactor: FishingSpotListInteractor;

  private readonly openSpot = (id: string) => this.router.navigateToFishingSpotDetails(id);
  private readonly showMore = (id: string) => this.interactor.shouldShowMore(id);

  protected override renderCell(spot: FishingSpot) {
    return (
      <FishingSpotsItemCell
        model={this.presenter.cell(spot)}
        onPress={this.openSpot}
        onPressMore={this.showMore}
      />
    );
  }

  protected override renderEmptyState() {
    return <EmptyListText>{this.texts.noItemsText}</EmptyListText>;
  }
}
