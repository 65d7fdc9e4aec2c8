import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { User } from '@/data/models/User';
import { SearchInteractor } from '@/scenes/shared/search/SearchInteractor';
import { SearchUsersWorker } from './SearchUsersWorker';

export class SearchUsersInteractor extends SearchInteractor<User> {
  protected readonly limit = ApplicationLimits.PaginationLimit.searchUsers;
  protected readonly found = new SearchUsersWorker().found;
}
