import { Component, type ReactElement } from 'react';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import type { HeldList } from './HeldList';

/** The list of a `ListInteractor`. The screen only says what a row looks like. */
export class ListView<Item extends HeldList.Item>
  extends Component<ListView.Props<Item>>
  implements FlatListView.DataSource<Item>, FlatListView.Delegate<Item>
{
  flatListViewItemKey(_: unknown, { uuid = '' }: Item) {
    return uuid;
  }

  flatListViewItemType(_: unknown, item: Item) {
    return this.props.typeOf?.(item) ?? '';
  }

  flatListViewItemCell(_: unknown, item: Item) {
    return this.props.renderCell(item);
  }

  flatListViewHeaderView() {
    return this.props.renderHeader?.();
  }

  flatListViewEmptyView() {
    return this.props.renderEmptyState?.();
  }

  flatListViewOnReachEndList() {
    this.props.interactor.shouldFetchPage();
  }

  flatListViewOnPressErrorText() {
    this.props.interactor.shouldFetchPage();
  }

  flatListViewOnScroll(
    _: unknown,
    offset: FlatListView.ContentOffset,
    previousOffset: FlatListView.ContentOffset | undefined,
  ) {
    this.props.onScroll?.(offset.y, previousOffset?.y ?? 0);
  }

  flatListViewOnScrollEndDrag(_: unknown, { y }: FlatListView.ContentOffset) {
    this.props.onScrollEndDrag?.(y);
  }

  override render() {
    return <FlatListView model={this.props.model} dataSource={this} delegate={this} />;
  }
}

export namespace ListView {
  export interface Props<Item> {
    model: FlatListView.Model<Item>;
    interactor: { shouldFetchPage(): void };
    renderCell(item: Item): ReactElement;
    /** Rows of one type reuse each other's views; left out, all of them do. */
    typeOf?(item: Item): string | undefined;
    renderHeader?(): ReactElement | null;
    renderEmptyState?(): ReactElement | null | undefined;
    onScroll?(offset: number, previousOffset: number): void;
    onScrollEndDrag?(offset: number): void;
  }
}
