import type { ReactElement } from 'react';
import type { SceneTag } from '@/core/SceneTag';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';

/** A pushed screen that lists something about one fishing water. */
export abstract class WaterInfoScene<
  Tag extends SceneTag,
  Item extends HeldList.Item,
> extends ListScene<Tag, Item> {
  protected abstract readonly noItemsText: string;

  protected abstract renderRow(item: Item): ReactElement;

  protected override renderCell(item: Item) {
    return <UnderlinedRow>{this.renderRow(item)}</UnderlinedRow>;
  }

  protected override renderEmptyState() {
    return <EmptyListText>{this.noItemsText}</EmptyListText>;
  }
}
