import type { Feed } from '@/data/models/Feed';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';

export namespace CatchesModels {
  export class Model extends ListPresenter.Model<Feed> {}
}
