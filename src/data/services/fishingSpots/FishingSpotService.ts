import { OperationError } from '@/core/OperationError';
import { FishingSpot } from '@/data/models/FishingSpot';
import { parseFishingSpot } from '@/data/models/FishingSpotParser';
import { deleteDocument } from '@/platform/cloud/documents';
import type { Callbacks } from '../shared/Callbacks';
import { CloudService } from '../shared/CloudService';
import { Collection } from '../shared/Collection';
import { LiveList } from '../shared/LiveList';
import { memoryStub } from '../shared/memoryStub';
import { ObservedDocument } from '../shared/ObservedDocument';
import { addDocument, changeDocument, fetchDocument } from '../shared/singleDocuments';
import { fishingSpotChanges, fishingSpotDocument } from './fishingSpotDocuments';
import type { FishingSpotTaskModels } from './FishingSpotTaskModels';

/** Writes spots to a list of all, from which the backend copies them to users and waters. */
export class FishingSpotService extends CloudService {
  protected readonly name = 'FishingSpotService';

  private readonly observedSpot = new ObservedDocument(
    this,
    'observeFishingSpotUpdates',
    parseFishingSpot,
    () => memoryStub(FishingSpot),
  );
  private readonly waterSpots = new LiveList(
    this,
    'FishingWaterFishingSpots',
    parseFishingSpot,
    ({ fishingWaterId }: { fishingWaterId: string }) => ({
      collection: `${Collection.fishingWaters}/${fishingWaterId}/${Collection.fishingSpots}`,
    }),
  );
  private readonly userSpots = new LiveList(
    this,
    'UserFishingSpots',
    parseFishingSpot,
    ({ userId }: { userId: string }) => ({
      collection: `${Collection.users}/${userId}/${Collection.fishingSpots}`,
    }),
  );

  // A single spot

  fetchFishingSpot({
    id,
  }: FishingSpotTaskModels.FetchFishingSpot.Request): Promise<FishingSpotTaskModels.FetchFishingSpot.Response> {
    return this.ask('fetchFishingSpot', { fishingSpot: memoryStub(FishingSpot) }, async () => {
      if (!id) throw OperationError.objectNoId;
      return { fishingSpot: await fetchDocument(spotPath(id), parseFishingSpot) };
    });
  }

  addFishingSpot({
    fishingSpot,
  }: FishingSpotTaskModels.AddFishingSpot.Request): Promise<FishingSpotTaskModels.AddFishingSpot.Response> {
    return this.ask('addFishingSpot', { fishingSpot: memoryStub(FishingSpot) }, async () => {
      if (!fishingSpot.uuid) throw OperationError.objectNoId;
      await addDocument(spotPath(fishingSpot.uuid), fishingSpotDocument(fishingSpot));
      return { fishingSpot };
    });
  }

  updateFishingSpot(request: FishingSpotTaskModels.UpdateFishingSpot.Request): Promise<void> {
    return this.ask('updateFishingSpot', undefined, () =>
      changeDocument(spotPath(request.id), fishingSpotChanges(request)),
    );
  }

  deleteFishingSpot({ id }: FishingSpotTaskModels.DeleteFishingSpot.Request): Promise<void> {
    return this.ask('deleteFishingSpot', undefined, () => deleteDocument(spotPath(id)));
  }

  observeFishingSpotUpdates(id: string | undefined, callbacks: Callbacks<FishingSpot>): void {
    this.observedSpot.observe(id && spotPath(id), callbacks);
  }

  stopObserveFishingSpotUpdates(): void {
    this.observedSpot.stop();
  }

  // Lists

  readonly fetchFishingWaterFishingSpots = this.waterSpots.fetchPage;
  readonly resetFetchFishingWaterFishingSpots = this.waterSpots.reset;
  readonly observeFishingWaterFishingSpotsUpdates = this.waterSpots.observe;
  readonly stopObserveFishingWaterFishingSpotsUpdates = this.waterSpots.stop;

  readonly fetchUserFishingSpots = this.userSpots.fetchPage;
  readonly resetFetchUserFishingSpots = this.userSpots.reset;
  readonly observeUserFishingSpotsUpdates = this.userSpots.observe;
  readonly stopObserveUserFishingSpotsUpdates = this.userSpots.stop;
}

function spotPath(id: string): string {
  return `${Collection.fishingSpots}/${id}`;
}
