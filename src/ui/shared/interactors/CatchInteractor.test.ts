import { DependencyManager } from '@/core/managers/DependencyManager';
import { OperationError } from '@/core/OperationError';
import { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import { LikeTask } from '@/data/services/likes/LikeTask';
import { PostTask } from '@/data/services/posts/PostTask';
import { CatchInteractor } from './CatchInteractor';
import { CatchModels } from './CatchModels';
import { PostInteractor } from './PostInteractor';
import { PostModels } from './PostModels';

const settle = () => new Promise((resolve) => setTimeout(resolve));
const user = Object.assign(new User(), { uuid: 'ana' });

/** A screen with one catch on it. */
class Owner implements CatchInteractor.Delegate {
  readonly steps: string[] = [];
  readonly feed = Object.assign(new Feed(), { uuid: 'carp', likeCount: 3 });
  private readonly interactor = new CatchInteractor(this);
  isLiked = false;
  isLoading = false;

  tap() {
    const request = new CatchModels.Like(user, this.feed, this.isLoading);
    if (this.isLiked) this.interactor.shouldDeleteLikeCatch(request);
    else this.interactor.shouldAddLikeCatch(request);
  }

  catchInteractorWillAddCatchLike = () => this.start();
  catchInteractorWillDeleteCatchLike = () => this.start();
  catchInteractorFailureDidAddCatchLike = (_: unknown, error: OperationError) => this.fail(error);
  catchInteractorFailureDidDeleteCatchLike = (_: unknown, error: OperationError) =>
    this.fail(error);

  catchInteractorSuccessDidAddCatchLike(_: unknown, id: string, request: CatchModels.Like) {
    this.end(true, `liked ${id}`);
    request.changeLikeCount(1);
  }

  catchInteractorSuccessDidDeleteCatchLike(_: unknown, id: string, request: CatchModels.Like) {
    this.end(false, `unliked ${id}`);
    request.changeLikeCount(-1);
  }

  private start() {
    this.isLoading = true;
    this.steps.push('will');
  }

  private fail({ message }: OperationError) {
    this.end(this.isLiked, message);
  }

  private end(isLiked: boolean, step: string) {
    this.isLoading = false;
    this.isLiked = isLiked;
    this.steps.push(step);
  }
}

let addLike: jest.SpyInstance;
let rateApp: jest.SpyInstance;

beforeEach(() => {
  addLike = jest.spyOn(LikeTask.prototype, 'addLike').mockResolvedValue(undefined);
  rateApp = jest.spyOn(DependencyManager.instance, 'shouldRateApp').mockResolvedValue(undefined);
});

afterEach(() => jest.restoreAllMocks());

it('likes and unlikes a catch; a second tap in between does nothing', async () => {
  const owner = new Owner();
  owner.tap();
  owner.tap();
  expect(owner.steps).toEqual(['will']);
  await settle();
  expect(owner).toMatchObject({ isLiked: true, steps: ['will', 'liked carp'] });
  expect(owner.feed.likeCount).toBe(4);
  expect(addLike).toHaveBeenCalledTimes(1);
  expect(addLike.mock.calls[0][0].like).toMatchObject({
    user,
    feed: { uuid: 'carp', type: Feed.Type.catch },
  });
  expect(rateApp).toHaveBeenCalledTimes(1);

  owner.tap();
  await settle();
  expect(owner.isLiked).toBe(false);
  expect(owner.feed.likeCount).toBe(3);
  expect(rateApp).toHaveBeenCalledTimes(1);
});

it('leaves the catch as it was when the like fails', async () => {
  addLike.mockRejectedValue(OperationError.noInternetConnection);
  const owner = new Owner();
  owner.tap();
  await settle();
  expect(owner).toMatchObject({ isLiked: false, steps: ['will', 'noInternetConnection'] });
  expect(owner.feed.likeCount).toBe(3);
  expect(rateApp).not.toHaveBeenCalled();
});

it('keeps the count that a listener brought while the like was on its way', async () => {
  const owner = new Owner();
  owner.tap();
  owner.feed.likeCount = 9;
  await settle();
  expect(owner.isLiked).toBe(true);
  expect(owner.feed.likeCount).toBe(9);
});

it('takes a like that the backend has already for done, and counts it once', async () => {
  addLike.mockRejectedValue(OperationError.likeAlreadyExists);
  const owner = new Owner();
  owner.tap();
  await settle();
  expect(owner.isLiked).toBe(true);
  expect(owner.feed.likeCount).toBe(3);
});

it('works for an owner that only cares for likes; posts need their type', async () => {
  const likes = {
    postInteractorWillAddPostLike: jest.fn(),
    postInteractorSuccessDidAddPostLike: jest.fn(),
    postInteractorFailureDidAddPostLike: jest.fn(),
    postInteractorWillDeletePostLike: jest.fn(),
    postInteractorSuccessDidDeletePostLike: jest.fn(),
    postInteractorFailureDidDeletePostLike: jest.fn(),
  };
  const deletePost = jest.spyOn(PostTask.prototype, 'deletePost');
  const interactor = new PostInteractor(likes);
  interactor.shouldDeletePost(new PostModels.Delete('post', Feed.Type.userPost, false));
  interactor.shouldAddLikePost(
    new PostModels.Like(user, Object.assign(new Feed(), { uuid: 'post' }), false),
  );
  await settle();
  expect(deletePost).toHaveBeenCalledWith({ id: 'post', type: Feed.Type.userPost });
  expect(likes.postInteractorWillAddPostLike).not.toHaveBeenCalled();
});
