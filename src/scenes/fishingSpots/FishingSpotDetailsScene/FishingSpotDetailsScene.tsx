import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { SceneTag } from '@/core/SceneTag';
import { SceneRouter } from '@/navigation/SceneRouter';
import { DetailsScene, newDetailsBar } from '@/scenes/shared/details/DetailsScene';
import { ReviewRows } from '@/scenes/shared/details/ReviewRows';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { FishingSpotCell } from '@/ui/shared/cards/FishingSpotCell';
import { TitleMapView } from '@/ui/shared/maps/TitleMapView';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { SentenceView } from '@/ui/shared/rows/SentenceView';
import { FishingSpotDetailsInteractor } from './FishingSpotDetailsInteractor';
import { FishingSpotDetailsLocalization } from './FishingSpotDetailsLocalization';
import { FishingSpotDetailsModels } from './FishingSpotDetailsModels';
import { FishingSpotDetailsPresenter } from './FishingSpotDetailsPresenter';
import { FishingSpotDetailsStyle } from './FishingSpotDetailsStyle';

const { ButtonName } = AnalyticsEvent;
const { layout } = FishingSpotDetailsStyle.instance;

/** A place to fish: what it is like, where it is, what others found there. */
export class FishingSpotDetailsScene
  extends DetailsScene<SceneTag.FishingSpotDetailsScene, FishingSpotDetailsModels.Rows>
  implements FishingSpotCell.Delegate, TextDisclosureCell.Delegate
{
  static readonly TAG = SceneTag.FishingSpotDetailsScene;
  static readonly Model = FishingSpotDetailsModels.Model;

  protected readonly bar = newDetailsBar(FishingSpotDetailsLocalization.instance.title);
  protected readonly router = new SceneRouter(this);
  protected override readonly interactor = new FishingSpotDetailsInteractor(
    this.props.route.params.fishingSpotId,
    new FishingSpotDetailsPresenter(this.props.model),
    this.router,
  );

  fishingSpotCellOnPressLocation() {
    this.interactor.shouldOpenFishingWater();
  }

  fishingSpotCellOnPressReadMore() {
    this.interactor.shouldShowFullDescription();
  }

  fishingSpotCellOnPressImage(_: FishingSpotCell, _id: string | undefined, index: number) {
    this.interactor.shouldOpenImage(index);
  }

  fishingSpotCellOnScrollImage(_: FishingSpotCell, _id: string | undefined, index: number) {
    this.interactor.shouldSelectImage(index);
  }

  fishingSpotCellOnPressRating() {
    this.interactor.shouldHandleReviewsAction(ButtonName.actionRating);
  }

  fishingSpotCellOnPressReviewCount() {
    this.interactor.shouldHandleReviewsAction(ButtonName.actionReviewCount);
  }

  private readonly openMap = () => this.interactor.shouldOpenMap();

  textDisclosureCellOnPressText() {
    this.interactor.shouldOpenMapDirections();
  }

  protected override renderRows(rows: FishingSpotDetailsModels.Rows) {
    const { card, author, map, mapDirections } = rows;
    return (
      <>
        <RowGroup>
          <FishingSpotCell model={card} delegate={this} />
        </RowGroup>
        {author && (
          <RowGroup>
            <SentenceView
              texts={author}
              onPressText={() => this.interactor.shouldOpenAuthor()}
              style={layout.author}
            />
          </RowGroup>
        )}
        {map && (
          <RowGroup>
            <TitleMapView model={map} onPress={this.openMap} />
            {mapDirections && <TextDisclosureCell model={mapDirections} delegate={this} />}
          </RowGroup>
        )}
        <ReviewRows rows={rows} interactor={this.interactor} />
      </>
    );
  }
}
