import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { CatchEntries } from '@/data/services/catches/catchDocuments';
import { ImageService } from '@/data/services/images/ImageService';
import { toTypedText } from '@/localization/typedNumbers';
import { FormItem } from '@/scenes/shared/form/FormItem';
import type { CatchFormModels } from '../shared/form/CatchFormModels';
import { caughtFish } from '../shared/form/caughtFish';

export class EditCatchWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();
  private readonly item: FormItem<CatchEntries>;

  constructor(private readonly catchId: string) {
    this.item = new FormItem(ImageService.Folder.catches, catchId, {
      fetch: () => this.catchTask.fetchCatch(catchId),
      update: (edit) => this.catchTask.updateCatch(catchId, edit),
    });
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
    this.item.open(caughtFish(details), feed);
    return details;
  }

  updateCatch(details: CatchFormModels.Details, isRetry: boolean): Promise<void> {
    return this.item.save(caughtFish(details), isRetry);
  }
}
