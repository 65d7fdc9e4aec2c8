import type { SceneTag } from '@/core/SceneTag';
import type { Feed } from '@/data/models/Feed';
import type { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { PushedScene } from '@/scenes/shared/PushedScene';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import type { CardListInteractor } from './CardListInteractor';
import type { CardListPresenter } from './CardListPresenter';
import { CardListView } from './CardListView';

/** A pushed screen whose content is a list of catches or posts. */
export abstract class CardListScene<
  Tag extends SceneTag,
  Model extends ListPresenter.Model<Feed> = ListPresenter.Model<Feed>,
> extends PushedScene<Tag, Model> {
  protected abstract readonly presenter: CardListPresenter;
  protected abstract override readonly interactor: CardListInteractor;
  /** Stands in place of a list without items. */
  protected abstract readonly noItemsText: string;

  override renderContent() {
    return (
      <CardListView
        model={this.props.model.listView}
        presenter={this.presenter}
        interactor={this.interactor}
        renderEmptyState={() => <EmptyListText>{this.noItemsText}</EmptyListText>}
      />
    );
  }
}
