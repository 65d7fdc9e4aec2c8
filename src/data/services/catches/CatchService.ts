import { OperationError } from '@/core/OperationError';
import { parseCatch } from '@/data/models/CatchParser';
import { Feed } from '@/data/models/Feed';
import { deleteDocument } from '@/platform/cloud/documents';
import type { Filter } from '@/platform/cloud/documents.types';
import type { Stop } from '@/platform/stop.types';
import { BaseService } from '../shared/BaseService';
import type { Callbacks } from '../shared/Callbacks';
import { Collection } from '../shared/Collection';
import type { Edit } from '../shared/entries';
import { LiveList } from '../shared/LiveList';
import { memoryStub } from '../shared/memoryStub';
import { ObservedDocument } from '../shared/ObservedDocument';
import { addDocument, changeDocument, fetchDocument } from '../shared/singleDocuments';
import { catchDocument, changedFields, type NewCatchEntries } from './catchDocuments';

interface RecordsOnly {
  /** True for personal records only, absent for all catches. */
  showPersonalRecords?: boolean;
}

/** Whose catches a list holds. */
export interface UserCatches extends RecordsOnly {
  userId: string;
}

export interface FishingWaterCatches extends RecordsOnly {
  fishingWaterId: string;
}

/** Writes catches to a list of all, from which the backend copies them to users and waters. */
export class CatchService extends BaseService {
  protected readonly name = 'CatchService';

  private readonly observedCatch = new ObservedDocument(
    this,
    'observeCatchUpdates',
    parseCatch,
    () => memoryStub(Feed),
  );
  readonly waterCatches = new LiveList(
    this,
    'FishingWaterCatches',
    parseCatch,
    ({ fishingWaterId, showPersonalRecords }: FishingWaterCatches) =>
      catchesOf(`${Collection.fishingWaters}/${fishingWaterId}`, showPersonalRecords),
  );
  readonly userCatches = new LiveList(this, 'UserCatches', parseCatch, catchesOfUser);
  readonly weeklyCatches = new LiveList(this, 'WeeklyCatches', parseCatch, () => ({
    collection: Collection.catchesOfTheWeek,
  }));
  readonly monthlyCatches = new LiveList(this, 'MonthlyCatches', parseCatch, () => ({
    collection: Collection.catchesOfTheMonth,
  }));

  // A single catch

  fetchCatch(id: string): Promise<Feed> {
    return this.ask('fetchCatch', memoryStub(Feed), () => fetchDocument(catchPath(id), parseCatch));
  }

  addCatch(feed: Feed): Promise<Feed> {
    return this.ask('addCatch', memoryStub(Feed), async () => {
      if (!feed.uuid) throw OperationError.objectNoId;
      await addDocument(catchPath(feed.uuid), catchDocument(feed));
      return feed;
    });
  }

  updateCatch(id: string, edit: Edit<NewCatchEntries>): Promise<void> {
    return this.ask('updateCatch', undefined, () =>
      changeDocument(catchPath(id), parseCatch, (stored) => changedFields(edit(stored))),
    );
  }

  deleteCatch(id: string): Promise<void> {
    return this.ask('deleteCatch', undefined, () => deleteDocument(catchPath(id)));
  }

  observeCatchUpdates(id: string, callbacks: Callbacks<Feed>): Stop {
    return this.observedCatch.observe(id && catchPath(id), callbacks);
  }
}

function catchPath(id: string): string {
  return `${Collection.catches}/${id}`;
}

function catchesOfUser({ userId, showPersonalRecords }: UserCatches) {
  return catchesOf(`${Collection.users}/${userId}`, showPersonalRecords);
}

function catchesOf(owner: string, isPersonalRecord: boolean | undefined) {
  const filters: Filter[] = [];
  if (isPersonalRecord !== undefined) {
    const field = 'isPersonalRecord';
    filters.push({ field, operator: '==', value: isPersonalRecord });
  }
  return { collection: `${owner}/${Collection.catches}`, filters };
}
