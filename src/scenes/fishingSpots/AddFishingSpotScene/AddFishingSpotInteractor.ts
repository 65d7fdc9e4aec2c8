import { EventManager } from '@/core/EventManager';
import { generateUuid } from '@/core/helpers/identifiers';
import { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import { FishingSpotFormInteractor } from '../shared/form/FishingSpotFormInteractor';
import { AddFishingSpotLocalization } from './AddFishingSpotLocalization';
import type { AddFishingSpotModels } from './AddFishingSpotModels';
import { AddFishingSpotPlace } from './AddFishingSpotPlace';
import { AddFishingSpotWorker } from './AddFishingSpotWorker';

export class AddFishingSpotInteractor extends FishingSpotFormInteractor<AddFishingSpotModels.Details> {
  protected readonly texts = AddFishingSpotLocalization.form;
  readonly itemId = generateUuid();
  readonly place = new AddFishingSpotPlace(this, this.router);
  readonly slots = new PhotoSlots(this, this.router, this.place);
  private readonly worker = new AddFishingSpotWorker(this.itemId);

  protected override missingText(details: AddFishingSpotModels.Details) {
    const missingText = super.missingText(details);
    if (missingText || details.location) return missingText;
    return AddFishingSpotLocalization.instance.noLocationError;
  }

  protected override async save(entered: AddFishingSpotModels.Details, isRetry: boolean) {
    const details = await this.place.complete(entered);
    const spot = await this.worker.addFishingSpot(details, isRetry);
    const model = new EventManager.Model(spot.uuid ?? this.itemId, spot);
    EventManager.instance.sendEvent(EventManager.Event.addFishingSpot, model);
  }
}
