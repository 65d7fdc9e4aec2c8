import { fill } from '@/core/helpers/fill';
import type { SceneTag } from '@/core/SceneTag';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { FishingSpot } from '@/data/models/FishingSpot';
import { FishingWater } from '@/data/models/FishingWater';
import { Review } from '@/data/models/Review';
import { ImageService } from '@/data/services/images/ImageService';
import type { RouteParameters } from '@/navigation/RouteParameters';
import { NewItem } from '@/scenes/shared/form/NewItem';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { AddReviewModels } from './AddReviewModels';

export class AddReviewWorker {
  private readonly reviewTask = TaskConfigurator.instance.reviewTask();
  private readonly photoUpload: PhotoUpload;
  private readonly item: NewItem;

  constructor(
    reviewId: string,
    private readonly reviewed: RouteParameters[SceneTag.AddReviewScene],
  ) {
    this.item = new NewItem(reviewId);
    this.photoUpload = new PhotoUpload(ImageService.Folder.reviews, reviewId);
  }

  async addReview(details: AddReviewModels.Details): Promise<Review> {
    await this.photoUpload.upload(details.images);
    // Without an answer it may have arrived, and been deleted with its photos since.
    this.photoUpload.forgetAllBut();
    const review = this.newReview(details);
    await this.reviewTask.addReview(review);
    return review;
  }

  private newReview(details: AddReviewModels.Details): Review {
    return fill(new Review(), { ...details, ...this.place(), ...this.item.fields() });
  }

  private place() {
    const { type, id: uuid } = this.reviewed;
    return type === Review.Type.fishingWater
      ? { fishingWater: fill(new FishingWater(), { uuid }) }
      : { fishingSpot: fill(new FishingSpot(), { uuid }) };
  }
}
