import type { ReactElement } from 'react';
import type { SceneTag } from '@/core/SceneTag';
import { PushedScene } from '@/scenes/shared/PushedScene';
import type { HeldList } from './HeldList';
import type { ListInteractor } from './ListInteractor';
import type { ListPresenter } from './ListPresenter';
import { ListView } from './ListView';

/** A pushed screen whose content is a list of rows. */
export abstract class ListScene<
  Tag extends SceneTag,
  Item extends HeldList.Item,
  Model extends ListPresenter.Model<Item> = ListPresenter.Model<Item>,
> extends PushedScene<Tag, Model> {
  protected abstract override readonly interactor: ListInteractor<Item>;

  protected abstract renderCell(item: Item): ReactElement;

  /** Stands above the rows, as soon as the list wants it to. */
  protected renderHeader?(): ReactElement;

  /** Shown in place of the list when there is nothing in it. */
  protected renderEmptyState?(): ReactElement | null;

  override renderContent() {
    return (
      <ListView
        model={this.props.model.listView}
        interactor={this.interactor}
        renderCell={(item) => this.renderCell(item)}
        renderHeader={() => this.renderHeader?.() ?? null}
        renderEmptyState={() => this.renderEmptyState?.()}
      />
    );
  }
}
