import type { Level } from '@/data/models/Level';
import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import { newDetailsBar } from '@/scenes/shared/details/DetailsScene';
import type { FollowCell } from '@/ui/shared/rows/FollowCell';
import type { ProfilePresenter } from '../shared/ProfilePresenter';

export namespace UserProfileModels {
  /** Of somebody whom the user has blocked only the header shows, and the way back. */
  export interface Rows extends ProfilePresenter.Rows {
    unblock?: { isLoading: boolean };
    follow?: FollowCell.Model;
    level?: Level;
  }

  export class Model extends DetailsPresenter.Model<Rows> {
    readonly navigationView = newDetailsBar();
  }
}
