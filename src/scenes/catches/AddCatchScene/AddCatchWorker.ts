import { fill } from '@/core/helpers/fill';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import type { NewCatchEntries } from '@/data/services/catches/catchDocuments';
import { ImageService } from '@/data/services/images/ImageService';
import { FormItem } from '@/scenes/shared/form/FormItem';
import { NewItem } from '@/scenes/shared/form/NewItem';
import { caughtFish } from '../shared/form/caughtFish';
import type { AddCatchModels } from './AddCatchModels';

export class AddCatchWorker {
  private readonly catchTask = TaskConfigurator.instance.catchTask();
  private readonly newItem: NewItem;
  private readonly item: FormItem<NewCatchEntries>;

  constructor(catchId: string) {
    this.newItem = new NewItem(catchId);
    this.item = new FormItem(ImageService.Folder.catches, catchId, {
      fetch: () => this.catchTask.fetchCatch(catchId),
      update: (edit) => this.catchTask.updateCatch(catchId, edit),
      add: (entries) => this.catchTask.addCatch(this.newCatch(entries)),
    });
  }

  async addCatch(details: AddCatchModels.Details, isRetry: boolean): Promise<Feed> {
    const { location, fishingWater, isLocationVisible } = details;
    const entries = { ...caughtFish(details), location, fishingWater, isLocationVisible };
    await this.item.save(entries, isRetry);
    return this.newCatch(entries);
  }

  private newCatch(entries: NewCatchEntries): Feed {
    return fill(new Feed(), { ...this.newItem.fields(), ...entries, type: Feed.Type.catch });
  }
}
