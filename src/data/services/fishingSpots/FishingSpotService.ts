import { OperationError } from '@/core/OperationError';
import { FishingSpot } from '@/data/models/FishingSpot';
import { parseFishingSpot } from '@/data/models/FishingSpotParser';
import { deleteDocument } from '@/platform/cloud/documents';
import type { Stop } from '@/platform/stop.types';
import { BaseService } from '../shared/BaseService';
import type { Callbacks } from '../shared/Callbacks';
import { Collection } from '../shared/Collection';
import type { Edit } from '../shared/entries';
import { LiveList } from '../shared/LiveList';
import { memoryStub } from '../shared/memoryStub';
import { ObservedDocument } from '../shared/ObservedDocument';
import { addDocument, changeDocument, fetchDocument } from '../shared/singleDocuments';
import {
  changedFields,
  fishingSpotDocument,
  type NewFishingSpotEntries,
} from './fishingSpotDocuments';

/** Writes spots to a list of all, from which the backend copies them to users and waters. */
export class FishingSpotService extends BaseService {
  protected readonly name = 'FishingSpotService';

  private readonly observedSpot = new ObservedDocument(
    this,
    'observeFishingSpotUpdates',
    parseFishingSpot,
    () => memoryStub(FishingSpot),
  );
  readonly waterSpots = new LiveList(
    this,
    'FishingWaterFishingSpots',
    parseFishingSpot,
    ({ fishingWaterId }: { fishingWaterId: string }) => ({
      collection: `${Collection.fishingWaters}/${fishingWaterId}/${Collection.fishingSpots}`,
    }),
  );
  readonly userSpots = new LiveList(
    this,
    'UserFishingSpots',
    parseFishingSpot,
    ({ userId }: { userId: string }) => ({
      collection: `${Collection.users}/${userId}/${Collection.fishingSpots}`,
    }),
  );

  // A single spot

  fetchFishingSpot(id: string): Promise<FishingSpot> {
    return this.ask('fetchFishingSpot', memoryStub(FishingSpot), () =>
      fetchDocument(spotPath(id), parseFishingSpot),
    );
  }

  addFishingSpot(spot: FishingSpot): Promise<FishingSpot> {
    return this.ask('addFishingSpot', memoryStub(FishingSpot), async () => {
      if (!spot.uuid) throw OperationError.objectNoId;
      await addDocument(spotPath(spot.uuid), fishingSpotDocument(spot));
      return spot;
    });
  }

  updateFishingSpot(id: string, edit: Edit<NewFishingSpotEntries>): Promise<void> {
    return this.ask('updateFishingSpot', undefined, () =>
      changeDocument(spotPath(id), parseFishingSpot, (stored) => changedFields(edit(stored))),
    );
  }

  deleteFishingSpot(id: string): Promise<void> {
    return this.ask('deleteFishingSpot', undefined, () => deleteDocument(spotPath(id)));
  }

  observeFishingSpotUpdates(id: string, callbacks: Callbacks<FishingSpot>): Stop {
    return this.observedSpot.observe(id && spotPath(id), callbacks);
  }
}

function spotPath(id: string): string {
  return `${Collection.fishingSpots}/${id}`;
}
