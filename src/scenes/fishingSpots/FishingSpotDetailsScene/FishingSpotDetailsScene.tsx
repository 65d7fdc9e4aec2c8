/*
 * Shows the page of one fishing spot. The route gives the spot's id to the interactor, whose
 * presenter is built on the scene's model, and `renderRows` draws the rows from top to bottom:
 * card, author, map with directions, reviews. Taps go back to the interactor, which decides what
 * to open.
 */
import { SceneTag } from '@/core/SceneTag';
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

const { layout } = FishingSpotDetailsStyle.instance;

/** A place to fish: what it is like, where it is, what others found there. */
export class FishingSpotDetailsScene extends DetailsScene<
  SceneTag.FishingSpotDetailsScene,
  FishingSpotDetailsModels.Rows
> {
  static readonly TAG = SceneTag.FishingSpotDetailsScene;
  static readonly Model = FishingSpotDetailsModels.Model;

  protected readonly bar = newDetailsBar(FishingSpotDetailsLocalization.instance.title);
  /**
   * The id is read from the route once, when the scene is created, so later route parameters would
   * not reach this interactor. The presenter gets the scene's own model, the link between what is
   * presented and what is drawn.
   */
  protected override readonly interactor = new FishingSpotDetailsInteractor(
    this.props.route.params.fishingSpotId,
    new FishingSpotDetailsPresenter(this.props.model),
    this.router,
  );

  /**
   * Typed by the cell's own `onAction` prop, so the arguments stay in step with the cell. The
   * second one isn't needed here.
   */
  private readonly handleAction: FishingSpotCell['props']['onAction'] = (action, _, image) =>
    this.interactor.shouldHandleAction(action, image);

  /**
   * Arrow fields keep `this` when passed as props, and stay the same function from render to
   * render.
   */
  private readonly openMap = () => this.interactor.shouldOpenMap();

  private readonly openDirections = () => this.interactor.shouldOpenMapDirections();

  /**
   * A missing author or map takes its whole `RowGroup` along, so no empty group is left behind.
   * The directions sit inside the map's group: without a map they don't show, even if the
   * presenter made a row for them.
   */
  protected override renderRows(rows: FishingSpotDetailsModels.Rows) {
    const { card, author, map, mapDirections } = rows;
    return (
      <>
        <RowGroup>
          <FishingSpotCell model={card} onAction={this.handleAction} />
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
            {mapDirections && (
              <TextDisclosureCell model={mapDirections} onPress={this.openDirections} />
            )}
          </RowGroup>
        )}
        <ReviewRows rows={rows} interactor={this.interactor} />
      </>
    );
  }
}
