import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { CatchEntries } from '@/data/services/catches/catchDocuments';
import { ImageService } from '@/data/services/images/ImageService';
import { toTypedText } from '@/localization/typedNumbers';
import { EditedItem } from '@/scenes/shared/form/EditedItem';
import type { CatchFormModels } from '../shared/form/CatchFormModels';
import { caughtFish } from '../shared/form/caughtFish';

export class EditCatchWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();
  private readonly item: EditedItem<CatchEntries>;

  constructor(private readonly catchId: string) {
    this.item = new EditedItem(ImageService.Folder.catches, catchId);
  }

  async fetchDetails(): Promise<CatchFormModels.Details> {
    const feed = await this.catchTask.fetchCatch(this.catchId);
    const { images, description, species, weight, length, isPersonalRecord } = feed;
    const details = {
      images,
      description,
      species: species[0],
      weight: weight === undefined ? undefined : toTypedText(weight),
      length: length === undefined ? undefined : toTypedText(length),
      capturedAt: feed.capturedAt,
      openedAt: new Date(),
      isPersonalRecord,
    };
    this.item.open(caughtFish(details));
    return details;
  }

  async updateCatch(details: CatchFormModels.Details): Promise<void> {
    await this.catchTask.updateCatch(this.catchId, await this.item.send(caughtFish(details)));
  }
}
