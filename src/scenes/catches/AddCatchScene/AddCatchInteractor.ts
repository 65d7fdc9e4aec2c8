import { EventManager } from '@/core/EventManager';
import { generateUuid } from '@/core/helpers/identifiers';
import { FormPlace } from '@/scenes/shared/form/FormPlace';
import { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import { CatchFormInteractor } from '../shared/form/CatchFormInteractor';
import { AddCatchLocalization } from './AddCatchLocalization';
import type { AddCatchModels } from './AddCatchModels';
import { AddCatchWorker } from './AddCatchWorker';

export class AddCatchInteractor extends CatchFormInteractor<AddCatchModels.Details> {
  protected readonly texts = AddCatchLocalization.form;
  readonly itemId = generateUuid();
  readonly place = new FormPlace(this, this.router);
  readonly slots = new PhotoSlots(this, this.router, this.place);
  private readonly worker = new AddCatchWorker(this.itemId);

  /** The place comes before the measures. */
  protected override missingText(details: AddCatchModels.Details) {
    const { noLocationError } = AddCatchLocalization.instance;
    const missingPlace = details.location ? undefined : noLocationError;
    return this.missingFish(details) ?? missingPlace ?? this.wrongMeasure(details);
  }

  protected override async save(entered: AddCatchModels.Details, isRetry: boolean) {
    const details = await this.place.complete(entered);
    const feed = await this.worker.addCatch(details, isRetry);
    const model = new EventManager.Model(feed.uuid ?? this.itemId, feed);
    EventManager.instance.sendEvent(EventManager.Event.addCatch, model);
  }
}
