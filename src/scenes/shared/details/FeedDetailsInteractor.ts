/*
 * Runs the page of one feed item on top of the loading and following in DetailsInteractor. The
 * feed and the user's like are fetched side by side, then the water for the map. After that,
 * reported changes to the feed or its likes redraw the page from the entity it holds. Taps do
 * nothing until that entity is there.
 */
import { once } from '@/core/helpers/once';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { canSeeLocation } from '@/data/models/canSeeLocation';
import { Feed } from '@/data/models/Feed';
import { isCurrentUser } from '@/data/models/isCurrentUser';
import type { Stop } from '@/platform/stop.types';
import { CardActions } from '@/scenes/shared/cards/CardActions';
import { KnownLikes } from '@/scenes/shared/likes/KnownLikes';
import { reportChoice, shareChoice } from '@/scenes/shared/menus/choices';
import { ownFeeds } from '@/scenes/shared/menus/ownFeeds';
import { OwnItems } from '@/scenes/shared/menus/OwnItems';
import type { Choice } from '@/ui/shared/alerts/showSheet';
import { DetailsInteractor } from './DetailsInteractor';
import type { FeedDetailsPresenter } from './FeedDetailsPresenter';
import { fetchWaterOnMap, type WaterOnMap } from './WaterOnMap';

const { ButtonName } = AnalyticsEvent;

/**
 * Actions missing here are still carried out, but no press is tracked for them.
 */
const TRACKED_ACTIONS: Partial<Record<CardActions.Action, AnalyticsEvent.ButtonName>> = {
  like: ButtonName.actionLike,
  comment: ButtonName.actionComment,
  share: ButtonName.actionShare,
  likeCount: ButtonName.actionLikeCount,
};

/** A catch or a post on its own page. */
export abstract class FeedDetailsInteractor
  extends DetailsInteractor<Feed, FeedDetailsPresenter>
  implements OwnItems.Owner<Feed>
{
  private readonly likes = KnownLikes.instance;
  private readonly actions = new CardActions(this.presenter.cards, this.router);
  private readonly ownItems = new OwnItems(this.router, ownFeeds, this);
  /**
   * The worker is read when the step runs, not here: a subclass sets its fields after these, so it
   * would still be undefined.
   */
  private readonly fetchFeedOnce = once(() => this.worker.fetchFeed());
  private readonly findLikeOnce = once(() => this.findLike());
  private waterOnMap: WaterOnMap = {};

  protected abstract readonly worker: FeedDetailsInteractor.Worker;
  /** Where a tap on the map leads if the item has a water. */
  protected abstract openWater(waterId: string, feed: Feed): void;

  override shouldSetupScene() {
    // Likes are observed before the base starts to load. A change that comes before the page shows
    // is ignored by likeDidChange.
    this.lifetime.add(this.likes.observe((id) => this.likeDidChange(id)));
    super.shouldSetupScene();
  }

  protected override observe(onChange: (feed: Feed) => void) {
    return this.worker.observeFeed(onChange);
  }

  protected override async load() {
    const [feed] = await Promise.all([this.fetchFeedOnce(), this.findLikeOnce()]);
    // This lookup has to wait for the feed, which names the water. The result is kept, so later
    // redraws needn't look it up.
    this.waterOnMap = await fetchWaterOnMap(feed.fishingWater);
    return feed;
  }

  /** The page doesn't wait for what a list has told, though another phone may have changed it. */
  private async findLike() {
    // Read before the search starts, so it tells what was known without asking.
    const { isLiked } = this.likes.of({ uuid: this.id });
    const search = this.likes.find([this.id]);
    // With an unknown like the page waits, and a failed search fails the load. With a known one
    // the page opens anyway, and the empty catch keeps a failure from becoming an unhandled
    // rejection.
    if (isLiked === undefined) await search;
    else search.catch(() => {});
  }

  protected override show(feed: Feed) {
    // Loaded feeds and reported changes both pass through here, so the shared likes hear of them
    // before the page is drawn.
    this.likes.learn(feed);
    super.show(feed);
  }

  protected override present(feed: Feed) {
    this.presenter.present(feed, this.waterOnMap);
  }

  private likeDidChange(id: string) {
    if (!this.entity || this.entity.uuid !== id) return;
    // A known count of 0 replaces a 5, as ?? falls back only on null or undefined. The entity is
    // changed in place, so the next refresh shows the same count.
    this.entity.likeCount = this.likes.of(this.entity).likeCount ?? this.entity.likeCount;
    this.present(this.entity);
  }

  // What is tapped

  shouldHandleAction(action: CardActions.Action, image?: number) {
    if (!this.entity) return;
    this.actions.handle(action, this.entity, image);
    const button = TRACKED_ACTIONS[action];
    if (button) this.trackPress(button);
  }

  shouldHandleMapAction() {
    if (!this.entity) return;
    const { fishingWater, location } = this.entity;
    // A water goes before a bare location, which opens only if the user may see it. The press is
    // tracked even when neither leads anywhere.
    if (fishingWater?.uuid) this.openWater(fishingWater.uuid, this.entity);
    else if (location && canSeeLocation(this.entity)) this.router.navigateToLocationMap(location);
    this.trackPress(ButtonName.cellMap);
  }

  shouldHandleCommentsAction(button: AnalyticsEvent.ButtonName) {
    if (!this.entity?.uuid) return;
    const { uuid: id, type } = this.entity;
    this.router.navigateToComments({ id, type });
    this.trackPress(button);
  }

  protected override moreChoices(feed: Feed): Choice[] {
    const share = shareChoice(this.router, () => this.presenter.cards.share(feed));
    // The user's own item gets the choices for owners, anybody else's can be reported, and sharing
    // comes last in both cases.
    if (isCurrentUser(feed.user)) return [...this.ownItems.choices(feed), share];
    return [reportChoice(this.router, feed, Feed.reportEntityType(feed)), share];
  }

  ownItemIsBeingDeleted(_: Feed, isDeleting: boolean) {
    // Loading hides the rows without dropping them, so they return if the item is still there
    // afterwards.
    this.presenter.presentLoading(isDeleting);
  }

  ownItemWasDeleted() {
    // Drops the rows before leaving, so the end of loading can't bring the deleted item back.
    this.presenter.presentNothing();
    this.router.dismissScene();
  }
}

export namespace FeedDetailsInteractor {
  export interface Worker {
    fetchFeed(): Promise<Feed>;
    /** An item that is gone, or can't be followed for now, stays as it was last seen. */
    observeFeed(onChange: (feed: Feed) => void): Stop;
  }
}
