import { OperationError } from '@/core/OperationError';
import { FishingWater } from '@/data/models/FishingWater';
import {
  parseContact,
  parseFishingWater,
  parseRegulation,
  parseScheduleInactivity,
  parseService,
} from '@/data/models/FishingWaterParser';
import { parseList } from '@/data/models/ModelParser';
import type { User } from '@/data/models/User';
import { parseUser } from '@/data/models/UserParser';
import { deleteDocument, readDocuments, setDocument } from '@/platform/cloud/documents';
import type { DocumentQuery, Filter, Sorting } from '@/platform/cloud/documents.types';
import type { Stop } from '@/platform/stop.types';
import { BaseService } from '../shared/BaseService';
import type { Callbacks } from '../shared/Callbacks';
import { Collection } from '../shared/Collection';
import { newestFirst } from '../shared/creationTime';
import { relationDocument } from '../shared/documentMaps';
import { LiveList } from '../shared/LiveList';
import { memoryStub } from '../shared/memoryStub';
import { ObservedDocument } from '../shared/ObservedDocument';
import { OneShotList } from '../shared/OneShotList';
import { searchWordsFilter } from '../shared/searchWordsFilter';
import { documentExists, fetchDocument } from '../shared/singleDocuments';

export interface WaterFilter {
  /** Absent for all counties. */
  countyId?: string;
  /** Absent for public and private waters. */
  isPrivate?: boolean;
}

interface Follow {
  fishingWaterId: string;
  /** Who follows. */
  user: User;
}

/** Reads waters, and writes who follows them. */
export class FishingWaterService extends BaseService {
  protected readonly name = 'FishingWaterService';

  private readonly observedWater = new ObservedDocument(
    this,
    'observeFishingWaterUpdates',
    parseFishingWater,
    () => memoryStub(FishingWater),
  );
  readonly waters = new OneShotList(this, 'fetchFishingWaters', parseFishingWater, watersInOrder);
  readonly foundWaters = new OneShotList(
    this,
    'searchFishingWaters',
    parseFishingWater,
    watersWithWords,
  );
  readonly followedWaters = new LiveList(
    this,
    'FishingWatersFollowing',
    parseFishingWater,
    ({ userId }: { userId: string }) => ({
      collection: `${Collection.users}/${userId}/${Collection.fishingWaterFollowing}`,
    }),
  );
  readonly services = new OneShotList(
    this,
    'fetchServices',
    parseService,
    newestOf(Collection.services),
  );
  readonly contacts = new OneShotList(
    this,
    'fetchContacts',
    parseContact,
    newestOf(Collection.contacts),
  );
  readonly regulations = new OneShotList(
    this,
    'fetchRegulations',
    parseRegulation,
    newestOf(Collection.regulations),
  );
  readonly inactivePeriods = new OneShotList(
    this,
    'fetchInactivePeriods',
    parseScheduleInactivity,
    newestOf(Collection.inactivePeriods),
  );
  readonly followers = new OneShotList(
    this,
    'fetchFishingWaterFollowers',
    parseUser,
    newestOf(Collection.followers),
  );

  // A single water

  fetchFishingWater(id: string): Promise<FishingWater> {
    return this.ask('fetchFishingWater', memoryStub(FishingWater), () =>
      fetchDocument(waterPath(id), parseFishingWater),
    );
  }

  observeFishingWaterUpdates(id: string, callbacks: Callbacks<FishingWater>): Stop {
    return this.observedWater.observe(id && waterPath(id), callbacks);
  }

  // Lists of waters

  /** In the order of the ids, without those that no longer exist. */
  fetchFishingWatersByIds(ids: string[]): Promise<FishingWater[]> {
    return this.ask('fetchFishingWatersByIds', [], async () => {
      const documents = await readDocuments(ids.map(waterPath));
      const data = documents.map((document) => document.data);
      return parseList(data, parseFishingWater);
    });
  }

  // Followers

  followFishingWater({ fishingWaterId, user }: Follow): Promise<void> {
    return this.ask('followFishingWater', undefined, async () => {
      if (!user.uuid) throw OperationError.objectNoId;
      await setDocument(followerPath(fishingWaterId, user.uuid), relationDocument(user));
    });
  }

  unfollowFishingWater({ fishingWaterId, user }: Follow): Promise<void> {
    return this.ask('unfollowFishingWater', undefined, async () => {
      if (!user.uuid) throw OperationError.objectNoId;
      await deleteDocument(followerPath(fishingWaterId, user.uuid));
    });
  }

  fetchFollowedFishingWater({
    fishingWaterId,
    userId,
  }: {
    fishingWaterId: string;
    userId: string;
  }): Promise<boolean> {
    return this.ask('fetchFollowedFishingWater', true, () =>
      documentExists(followerPath(fishingWaterId, userId)),
    );
  }
}

function waterPath(id: string): string {
  return `${Collection.fishingWaters}/${id}`;
}

function followerPath(waterId: string, userId: string): string {
  return `${waterPath(waterId)}/${Collection.followers}/${userId}`;
}

function newestOf(list: Collection) {
  return ({ fishingWaterId }: { fishingWaterId: string }) => ({
    collection: `${waterPath(fishingWaterId)}/${list}`,
    order: newestFirst,
  });
}

function watersInOrder({
  order,
  countyId,
  isPrivate,
}: WaterFilter & { order: Sorting }): DocumentQuery {
  const filters: Filter[] = [];
  if (isPrivate !== undefined) {
    filters.push({ field: 'isPrivate', operator: '==', value: isPrivate });
  }
  if (countyId) {
    filters.push({ field: 'countyIds', operator: 'array-contains', value: countyId });
  }
  return { collection: Collection.fishingWaters, filters, order: [order] };
}

function watersWithWords({ searchedText }: { searchedText: string | undefined }) {
  const filter = searchWordsFilter(searchedText);
  return filter && { collection: Collection.fishingWaters, filters: [filter] };
}
