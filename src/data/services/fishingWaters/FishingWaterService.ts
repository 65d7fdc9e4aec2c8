import { OperationError } from '@/core/OperationError';
import { Collection } from '@/core/schema/Collection';
import { CollectionField } from '@/core/schema/CollectionField';
import { FishingWater } from '@/data/models/FishingWater';
import { FishingWaterParser } from '@/data/models/FishingWaterParser';
import { UserParser } from '@/data/models/UserParser';
import { deleteDocument, readDocument, setDocument } from '@/platform/cloud/documents';
import type { DocumentQuery, Filter } from '@/platform/cloud/documents.types';
import type { Callbacks } from '../shared/Callbacks';
import { CloudService } from '../shared/CloudService';
import { newestFirst } from '../shared/creationTime';
import { relationDocument } from '../shared/documentMaps';
import { LiveList } from '../shared/LiveList';
import { memoryStub } from '../shared/memoryStub';
import { ObservedDocument } from '../shared/ObservedDocument';
import { OneShotPages } from '../shared/OneShotPages';
import { searchWordsFilter } from '../shared/searchWordsFilter';
import { documentExists, fetchDocument } from '../shared/singleDocuments';
import type { FishingWaterTaskModels } from './FishingWaterTaskModels';

const parser = new FishingWaterParser();
const { parseFishingWater, parseFishingWaters } = parser;
const { parseUser } = new UserParser();

/** Reads waters, and writes who follows them. */
export class FishingWaterService extends CloudService {
  protected readonly name = 'FishingWaterService';

  private readonly observedWater = new ObservedDocument(
    this,
    'observeFishingWaterUpdates',
    parseFishingWater,
    () => memoryStub(FishingWater),
  );
  private readonly waters = new OneShotPages(this, 'fetchFishingWaters', parseFishingWater);
  private readonly foundWaters = new OneShotPages(this, 'searchFishingWaters', parseFishingWater);
  private readonly followedWaters = new LiveList(
    this,
    'FishingWatersFollowing',
    parseFishingWater,
    ({ userId }: { userId: string }) => ({
      collection: `${Collection.users}/${userId}/${Collection.fishingWaterFollowing}`,
    }),
  );
  private readonly services = new OneShotPages(this, 'fetchServices', parser.parseService);
  private readonly contacts = new OneShotPages(this, 'fetchContacts', parser.parseContact);
  private readonly regulations = new OneShotPages(this, 'fetchRegulations', parser.parseRegulation);
  private readonly inactivePeriods = new OneShotPages(
    this,
    'fetchInactivePeriods',
    parser.parseScheduleInactivity,
  );
  private readonly followers = new OneShotPages(this, 'fetchFishingWaterFollowers', parseUser);

  // A single water

  fetchFishingWater({
    id,
  }: FishingWaterTaskModels.FetchFishingWater.Request): Promise<FishingWaterTaskModels.WaterResponse> {
    return this.ask('fetchFishingWater', { fishingWater: memoryStub(FishingWater) }, async () => {
      if (!id) throw OperationError.objectNoId;
      return { fishingWater: await fetchDocument(waterPath(id), parseFishingWater) };
    });
  }

  observeFishingWaterUpdates(id: string | undefined, callbacks: Callbacks<FishingWater>): void {
    this.observedWater.observe(id && waterPath(id), callbacks);
  }

  stopObserveFishingWaterUpdates(): void {
    this.observedWater.stop();
  }

  // Lists of waters

  async fetchFishingWaters({
    limit,
    order,
    countyId,
    isPrivate,
  }: FishingWaterTaskModels.FetchFishingWaters.Request): Promise<FishingWaterTaskModels.WatersResponse> {
    const filters: Filter[] = [];
    if (isPrivate !== undefined) {
      filters.push({ field: CollectionField.isPrivate, operator: '==', value: isPrivate });
    }
    if (countyId) {
      filters.push({
        field: CollectionField.countyIds,
        operator: 'array-contains',
        value: countyId,
      });
    }
    const query = { collection: Collection.fishingWaters, filters, order: [order], limit };
    return { fishingWaters: await this.waters.fetchPage(query) };
  }

  resetFetchFishingWaters(): void {
    this.waters.reset();
  }

  /** Finds waters with one of the words in their name. */
  async searchFishingWaters({
    limit,
    searchedText,
  }: FishingWaterTaskModels.SearchFishingWaters.Request): Promise<FishingWaterTaskModels.WatersResponse> {
    const filter = searchWordsFilter(searchedText);
    if (!filter) return { fishingWaters: [] };
    const query = { collection: Collection.fishingWaters, filters: [filter], limit };
    return { fishingWaters: await this.foundWaters.fetchPage(query) };
  }

  resetSearchFishingWaters(): void {
    this.foundWaters.reset();
  }

  /** In the order of the ids, without those that no longer exist. */
  fetchFishingWatersByIds({
    ids,
  }: FishingWaterTaskModels.FetchFishingWatersByIds.Request): Promise<FishingWaterTaskModels.WatersResponse> {
    return this.ask('fetchFishingWatersByIds', { fishingWaters: [] }, async () => {
      const documents = await Promise.all(ids.map((id) => readDocument(waterPath(id))));
      return { fishingWaters: parseFishingWaters(documents.map(({ data }) => data)) };
    });
  }

  readonly fetchFishingWatersFollowing = this.followedWaters.fetchPage;
  readonly resetFetchFishingWatersFollowing = this.followedWaters.reset;
  readonly observeFishingWatersFollowingUpdates = this.followedWaters.observe;
  readonly stopObserveFishingWatersFollowingUpdates = this.followedWaters.stop;

  // Followers

  followFishingWater({
    fishingWaterId,
    user,
  }: FishingWaterTaskModels.Follow.Request): Promise<void> {
    return this.ask('followFishingWater', undefined, async () => {
      if (!user.uuid) throw OperationError.objectNoId;
      await setDocument(followerPath(fishingWaterId, user.uuid), relationDocument(user));
    });
  }

  unfollowFishingWater({
    fishingWaterId,
    user,
  }: FishingWaterTaskModels.Unfollow.Request): Promise<void> {
    return this.ask('unfollowFishingWater', undefined, async () => {
      if (!user.uuid) throw OperationError.objectNoId;
      await deleteDocument(followerPath(fishingWaterId, user.uuid));
    });
  }

  fetchFollowedFishingWater({
    fishingWaterId,
    userId,
  }: FishingWaterTaskModels.FetchFollowedFishingWater.Request): Promise<FishingWaterTaskModels.FetchFollowedFishingWater.Response> {
    return this.ask('fetchFollowedFishingWater', { isFollowed: true }, async () => ({
      isFollowed: await documentExists(followerPath(fishingWaterId, userId)),
    }));
  }

  async fetchFishingWaterFollowers(
    request: FishingWaterTaskModels.FetchFishingWaterFollowers.Request,
  ): Promise<FishingWaterTaskModels.FetchFishingWaterFollowers.Response> {
    return { users: await this.followers.fetchPage(newestOf(Collection.followers, request)) };
  }

  resetFetchFishingWaterFollowers(): void {
    this.followers.reset();
  }

  // What the pages of a water tell

  async fetchServices(
    request: FishingWaterTaskModels.FetchServices.Request,
  ): Promise<FishingWaterTaskModels.FetchServices.Response> {
    return { services: await this.services.fetchPage(newestOf(Collection.services, request)) };
  }

  resetFetchServices(): void {
    this.services.reset();
  }

  async fetchContacts(
    request: FishingWaterTaskModels.FetchContacts.Request,
  ): Promise<FishingWaterTaskModels.FetchContacts.Response> {
    return { contacts: await this.contacts.fetchPage(newestOf(Collection.contacts, request)) };
  }

  resetFetchContacts(): void {
    this.contacts.reset();
  }

  async fetchRegulations(
    request: FishingWaterTaskModels.FetchRegulations.Request,
  ): Promise<FishingWaterTaskModels.FetchRegulations.Response> {
    const query = newestOf(Collection.regulations, request);
    return { regulations: await this.regulations.fetchPage(query) };
  }

  resetFetchRegulations(): void {
    this.regulations.reset();
  }

  async fetchInactivePeriods(
    request: FishingWaterTaskModels.FetchInactivePeriods.Request,
  ): Promise<FishingWaterTaskModels.FetchInactivePeriods.Response> {
    const query = newestOf(Collection.inactivePeriods, request);
    return { inactivePeriods: await this.inactivePeriods.fetchPage(query) };
  }

  resetFetchInactivePeriods(): void {
    this.inactivePeriods.reset();
  }
}

function waterPath(id: string): string {
  return `${Collection.fishingWaters}/${id}`;
}

function followerPath(waterId: string, userId: string): string {
  return `${waterPath(waterId)}/${Collection.followers}/${userId}`;
}

function newestOf(
  list: Collection,
  { fishingWaterId, limit }: FishingWaterTaskModels.FactsRequest,
): DocumentQuery {
  return { collection: `${waterPath(fishingWaterId)}/${list}`, order: newestFirst, limit };
}
