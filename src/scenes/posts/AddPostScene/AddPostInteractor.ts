import { EventManager } from '@/core/EventManager';
import { generateUuid } from '@/core/helpers/identifiers';
import { FormPlace } from '@/scenes/shared/form/FormPlace';
import { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import { PostFormInteractor } from '../shared/form/PostFormInteractor';
import { AddPostLocalization } from './AddPostLocalization';
import type { AddPostModels } from './AddPostModels';
import { AddPostWorker } from './AddPostWorker';

export class AddPostInteractor extends PostFormInteractor<AddPostModels.Details> {
  protected readonly texts = AddPostLocalization.form;
  readonly itemId = generateUuid();
  readonly slots = new PhotoSlots(this, this.router);
  readonly place = new FormPlace(this, this.router);
  private readonly worker = new AddPostWorker(this.itemId);

  protected override async save(details: AddPostModels.Details, isRetry: boolean) {
    const feed = await this.worker.addPost(details, isRetry);
    const model = new EventManager.Model(feed.uuid ?? this.itemId, feed);
    EventManager.instance.sendEvent(EventManager.Event.addPost, model);
  }
}
