import type { User } from '@/data/models/User';
import { SearchModel } from '@/scenes/shared/search/SearchModel';
import { SearchUsersLocalization } from './SearchUsersLocalization';

export namespace SearchUsersModels {
  export class Model extends SearchModel<User> {
    constructor() {
      super(SearchUsersLocalization.instance.inputPlaceholder);
    }
  }
}
