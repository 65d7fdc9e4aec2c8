import type { Feed } from '@/data/models/Feed';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';

export namespace MyCatchesModels {
  export class Model extends ListPresenter.Model<Feed> {}
}
