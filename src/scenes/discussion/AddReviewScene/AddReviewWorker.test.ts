import { OperationError } from '@/core/OperationError';
import { Image } from '@/data/models/Image';
import { Review } from '@/data/models/Review';
import { ImageTask } from '@/data/services/images/ImageTask';
import { ReviewTask } from '@/data/services/reviews/ReviewTask';
import { AddReviewWorker } from './AddReviewWorker';

test('who sends a review again that was deleted elsewhere has its photo back, too', async () => {
  const uploadImage = jest.spyOn(ImageTask.prototype, 'uploadImage').mockResolvedValue();
  const addReview = jest.spyOn(ReviewTask.prototype, 'addReview');
  addReview.mockRejectedValueOnce(OperationError.noInternetConnection);
  addReview.mockImplementationOnce(async (review) => review);
  const worker = new AddReviewWorker('r', { type: Review.Type.fishingWater, id: 'snagov' });
  const photo = Object.assign(new Image(), { uri: 'file:///balta.jpg' });
  const details = { images: [photo], rating: 4, text: 'Frumos' };
  await expect(worker.addReview(details)).rejects.toBe(OperationError.noInternetConnection);
  await worker.addReview(details);
  expect(uploadImage).toHaveBeenCalledTimes(2);
});
