import { EventManager } from '@/core/EventManager';
import { FishingWater } from '@/data/models/FishingWater';
import { Review } from '@/data/models/Review';
import { SceneRouter } from '@/navigation/SceneRouter';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { ReviewsInteractor } from './ReviewsInteractor';
import { ReviewsPresenter } from './ReviewsPresenter';

function openReviews(type: Review.Type, id: string) {
  const model = new ListPresenter.Model<Review>();
  const router = new SceneRouter({ props: recordNavigation() });
  const alerts = jest.spyOn(router, 'showAttributedActionAlertScene');
  const interactor = new ReviewsInteractor({ type, id }, new ReviewsPresenter(model), router);
  interactor.shouldSetupScene();
  return { interactor, alerts, listView: model.listView };
}

test('only the list of what was reviewed shows the new review and its points', () => {
  const spot = openReviews(Review.Type.fishingSpot, 'spot');
  const water = openReviews(Review.Type.fishingWater, 'water');
  const review = Object.assign(new Review(), {
    uuid: 'review',
    fishingWater: Object.assign(new FishingWater(), { uuid: 'water' }),
  });
  EventManager.instance.sendEvent(
    EventManager.Event.addReview,
    new EventManager.Model('review', review),
  );
  expect([water.alerts, spot.alerts].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  expect([water, spot].map(({ listView }) => listView.displayedItems)).toEqual([[review], []]);
  for (const { interactor } of [water, spot]) interactor.lifetime.end();
});
