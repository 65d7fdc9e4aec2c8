/*
 * Draws the details page of one water and passes every press on to the interactor. The scene
 * creates the interactor and gives it a presenter that writes into this scene's own model; the
 * rows then come back through renderRows. Private and public waters share the same parts in a
 * different order, and the request button stands below the content of both but is shown for
 * private waters only.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { SceneTag } from '@/core/SceneTag';
import { DetailsScene } from '@/scenes/shared/details/DetailsScene';
import { ReviewRows } from '@/scenes/shared/details/ReviewRows';
import { FootButton } from '@/ui/kit/buttons/FootButton';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { TextView } from '@/ui/kit/text/TextView';
import { ImageSliderView } from '@/ui/shared/cards/ImageSliderView';
import { belowBar } from '@/ui/shared/rows/belowBar';
import { CountsCell } from '@/ui/shared/rows/CountsCell';
import { FollowCell } from '@/ui/shared/rows/FollowCell';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { SentenceView } from '@/ui/shared/rows/SentenceView';
import { FishingWaterDetailsInteractor } from './FishingWaterDetailsInteractor';
import { FishingWaterDetailsMapCell } from './FishingWaterDetailsMapCell';
import { FishingWaterDetailsModels } from './FishingWaterDetailsModels';
import { FishingWaterDetailsPresenter } from './FishingWaterDetailsPresenter';
import { FishingWaterDetailsStyle } from './FishingWaterDetailsStyle';
import type { WaterPage } from './waterPages';

const { ButtonName } = AnalyticsEvent;
const { layout, descriptionStyle } = FishingWaterDetailsStyle.instance;

/** All there is to know about a lake or river. */
export class FishingWaterDetailsScene extends DetailsScene<
  SceneTag.FishingWaterDetailsScene,
  FishingWaterDetailsModels.Rows,
  FishingWaterDetailsModels.Model
> {
  static readonly TAG = SceneTag.FishingWaterDetailsScene;
  static readonly Model = FishingWaterDetailsModels.Model;

  /**
   * The same object that the presenter redraws, so a new title or badge reaches the bar without a
   * new one being made.
   */
  protected readonly bar = this.props.model.navigationView;
  /**
   * Field initializers run after the base constructor, so props and router have to be set by then.
   * The presenter gets the very model that the scene draws from.
   */
  protected override readonly interactor = new FishingWaterDetailsInteractor(
    this.props.route.params.fishingWaterId,
    new FishingWaterDetailsPresenter(this.props.model),
    this.router,
  );

  /**
   * These three are fields and not methods so that they keep both their this and their identity
   * between renders. The map cell is a PureComponent, and a new callback each time would make it
   * render again.
   */
  private readonly openImage = (index: number) => this.interactor.shouldOpenImage(index);

  private readonly openPage = (page: WaterPage) => this.interactor.shouldOpenPage(page);

  /**
   * The map has no row among the page groups, so it supplies its key itself and then takes the
   * same way as a row or count.
   */
  private readonly openMap = () => this.openPage(ButtonName.cellFloatingMap);

  /**
   * For a public water the map is the first thing on the page and has to make room for the bar.
   * For a private one the photos do that, and the map further down needs no such style.
   */
  private renderMap({ isPrivate, map }: FishingWaterDetailsModels.Rows) {
    return (
      <RowGroup style={!isPrivate && belowBar}>
        <FishingWaterDetailsMapCell model={map} onPress={this.openMap} />
      </RowGroup>
    );
  }

  /**
   * The double negation turns an empty description into false. An empty string would otherwise
   * become a child of the group itself, and React Native takes bare strings only inside text.
   */
  private renderAbout({ counts, follow, description }: FishingWaterDetailsModels.Rows) {
    return (
      <RowGroup>
        <CountsCell counts={counts} onPressCount={this.openPage} />
        <FollowCell
          model={follow}
          onPressFollow={() => this.interactor.shouldFollow()}
          onPressRating={() => this.interactor.shouldHandleReviewsAction(ButtonName.actionRating)}
          onPressShare={() => this.interactor.shouldShare()}
        />
        {!!description && (
          <TextView style={[layout.text, descriptionStyle]}>{description}</TextView>
        )}
      </RowGroup>
    );
  }

  /**
   * A private water shows photos, counts and description, pages, counties, map and reviews, in
   * that order. A public one starts with the map and has no photos. Groups are keyed by index,
   * since their titles may be missing and they hold a fixed order, while rows are keyed by type.
   */
  protected override renderRows(rows: FishingWaterDetailsModels.Rows) {
    const { isPrivate, images, pages, counties } = rows;
    return (
      <>
        {images && (
          <View style={[layout.photos, belowBar]}>
            <ImageSliderView
              model={images}
              onPressImage={this.openImage}
              style={StyleSheet.absoluteFill}
            />
          </View>
        )}
        {!isPrivate && this.renderMap(rows)}
        {this.renderAbout(rows)}
        {pages.map((group, index) => (
          <RowGroup key={index} title={group.title}>
            {group.rows.map((row) => (
              <TextDisclosureCell key={row.type} model={row} onPress={this.openPage} />
            ))}
          </RowGroup>
        ))}
        {counties && (
          <RowGroup>
            <SentenceView texts={counties} style={layout.text} />
          </RowGroup>
        )}
        {isPrivate && this.renderMap(rows)}
        <ReviewRows rows={rows} interactor={this.interactor} />
      </>
    );
  }

  /**
   * The button is a sibling that follows the base content, and so is no part of the rows. Its
   * visibility comes from its model, which the presenter sets.
   */
  override renderContent() {
    return (
      <>
        {super.renderContent()}
        <FootButton
          model={this.props.model.requestAppointmentButton}
          onPress={() => this.interactor.shouldRequestAppointment()}
        />
      </>
    );
  }
}
