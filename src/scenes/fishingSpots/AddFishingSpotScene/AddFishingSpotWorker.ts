import { fill } from '@/core/helpers/fill';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { FishingSpot } from '@/data/models/FishingSpot';
import { ImageService } from '@/data/services/images/ImageService';
import { FormItem } from '@/scenes/shared/form/FormItem';
import { NewItem } from '@/scenes/shared/form/NewItem';
import type { AddFishingSpotModels } from './AddFishingSpotModels';

export class AddFishingSpotWorker {
  private readonly fishingSpotTask = TaskConfigurator.instance.fishingSpotTask();
  private readonly newItem: NewItem;
  private readonly item: FormItem<AddFishingSpotModels.Details>;

  constructor(spotId: string) {
    this.newItem = new NewItem(spotId);
    this.item = new FormItem(ImageService.Folder.fishingSpots, spotId, {
      fetch: () => this.fishingSpotTask.fetchFishingSpot(spotId),
      update: (edit) => this.fishingSpotTask.updateFishingSpot(spotId, edit),
      add: (details) => this.fishingSpotTask.addFishingSpot(this.newSpot(details)),
    });
  }

  async addFishingSpot(
    details: AddFishingSpotModels.Details,
    isRetry: boolean,
  ): Promise<FishingSpot> {
    await this.item.save(details, isRetry);
    return this.newSpot(details);
  }

  private newSpot({ region: _region, ...details }: AddFishingSpotModels.Details): FishingSpot {
    return fill(new FishingSpot(), { ...details, ...this.newItem.fields() });
  }
}
