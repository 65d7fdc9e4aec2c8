import type { SceneTag } from '@/core/SceneTag';
import type { Feed } from '@/data/models/Feed';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import type { ListTexts } from '@/scenes/shared/list/listTexts';
import { PushedScene } from '@/scenes/shared/PushedScene';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import type { CardListInteractor } from './CardListInteractor';
import type { CardListScenePresenter } from './CardListScenePresenter';
import { CardListView } from './CardListView';

/** A pushed screen whose content is a list of catches or posts. */
export abstract class CardListScene<Tag extends SceneTag> extends PushedScene<
  Tag,
  ListPresenter.Model<Feed>
> {
  static readonly Model = ListPresenter.Model<Feed>;

  protected abstract readonly texts: ListTexts;
  protected abstract readonly presenter: CardListScenePresenter;
  protected abstract override readonly interactor: CardListInteractor;

  override renderContent() {
    return (
      <CardListView
        model={this.props.model.listView}
        presenter={this.presenter}
        interactor={this.interactor}
        renderEmptyState={() => <EmptyListText>{this.texts.noItemsText}</EmptyListText>}
      />
    );
  }
}
