import { EventManager } from '@/core/EventManager';
import type { OperationError } from '@/core/OperationError';
import { Feed } from '@/data/models/Feed';
import type { User } from '@/data/models/User';
import { CatchInteractor } from '@/ui/shared/interactors/CatchInteractor';
import { CatchModels } from '@/ui/shared/interactors/CatchModels';
import type { LikeRequest } from '@/ui/shared/interactors/LikeRequest';
import { PostInteractor } from '@/ui/shared/interactors/PostInteractor';
import { PostModels } from '@/ui/shared/interactors/PostModels';
import type { CardStates } from './CardStates';

const { Event } = EventManager;
const LIKE_EVENTS = [Event.addCatchLike, Event.addPostLike];
const UNLIKE_EVENTS = [Event.deleteCatchLike, Event.deletePostLike];

/** The hearts on the cards, of catches and posts alike. */
export class CardLikes {
  constructor(
    private readonly cards: CardStates,
    private readonly delegate: CardLikes.Delegate,
  ) {}

  toggle(feed: Feed, user: User) {
    const { isLiked, isLoadingLike } = this.cards.of(feed);
    if (feed.type === Feed.Type.catch) {
      const request = new CatchModels.Like(user, feed, isLoadingLike);
      if (isLiked) this.catchInteractor.shouldDeleteLikeCatch(request);
      else this.catchInteractor.shouldAddLikeCatch(request);
    } else {
      const request = new PostModels.Like(user, feed, isLoadingLike);
      if (isLiked) this.postInteractor.shouldDeleteLikePost(request);
      else this.postInteractor.shouldAddLikePost(request);
    }
  }

  private readonly onStart = (_: unknown, _id: string, { feed }: LikeRequest) => {
    this.cards.of(feed).isLoadingLike = true;
    this.delegate.likeDidChange(feed);
  };

  private readonly onLike = (_: unknown, _id: string, request: LikeRequest) => {
    request.changeLikeCount(1);
    this.end(request.feed, true);
  };

  private readonly onUnlike = (_: unknown, _id: string, request: LikeRequest) => {
    request.changeLikeCount(-1);
    this.end(request.feed, false);
  };

  private readonly onFailure = (
    _: unknown,
    error: OperationError,
    _id: string,
    { feed }: LikeRequest,
  ) => {
    this.end(feed, this.cards.of(feed).isLiked);
    this.delegate.likeDidFail(error);
  };

  private end(feed: Feed, isLiked: boolean) {
    Object.assign(this.cards.of(feed), { isLoadingLike: false, isLiked });
    this.delegate.likeDidChange(feed);
  }

  private readonly catchInteractor = new CatchInteractor({
    catchInteractorWillAddCatchLike: this.onStart,
    catchInteractorSuccessDidAddCatchLike: this.onLike,
    catchInteractorFailureDidAddCatchLike: this.onFailure,
    catchInteractorWillDeleteCatchLike: this.onStart,
    catchInteractorSuccessDidDeleteCatchLike: this.onUnlike,
    catchInteractorFailureDidDeleteCatchLike: this.onFailure,
  });

  private readonly postInteractor = new PostInteractor({
    postInteractorWillAddPostLike: this.onStart,
    postInteractorSuccessDidAddPostLike: this.onLike,
    postInteractorFailureDidAddPostLike: this.onFailure,
    postInteractorWillDeletePostLike: this.onStart,
    postInteractorSuccessDidDeletePostLike: this.onUnlike,
    postInteractorFailureDidDeletePostLike: this.onFailure,
  });

  // Likes given on other screens

  observe() {
    const { instance } = EventManager;
    for (const event of LIKE_EVENTS) instance.observeEvent(event, this.onLikeElsewhere);
    for (const event of UNLIKE_EVENTS) instance.observeEvent(event, this.onUnlikeElsewhere);
  }

  stop() {
    const { instance } = EventManager;
    for (const event of LIKE_EVENTS) instance.removeEventListener(event, this.onLikeElsewhere);
    for (const event of UNLIKE_EVENTS) instance.removeEventListener(event, this.onUnlikeElsewhere);
  }

  private readonly onLikeElsewhere = (event: EventManager.Model) => this.takeOver(event, true);
  private readonly onUnlikeElsewhere = (event: EventManager.Model) => this.takeOver(event, false);

  private takeOver({ id, entity }: EventManager.Model, isLiked: boolean) {
    this.cards.of({ uuid: id }).isLiked = isLiked;
    for (const feed of this.delegate.heldFeeds(id)) {
      if (entity instanceof Feed) feed.likeCount = entity.likeCount;
      this.delegate.likeDidChange(feed);
    }
  }
}

export namespace CardLikes {
  export interface Delegate {
    /** The same item in each of the screen's lists. */
    heldFeeds(id: string): Feed[];
    likeDidChange(feed: Feed): void;
    likeDidFail(error: OperationError): void;
  }
}
