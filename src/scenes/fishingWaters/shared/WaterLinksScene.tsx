import type { SceneTag } from '@/core/SceneTag';
import type { HeldList } from '@/scenes/shared/list/HeldList';
import type { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { LinkCell } from './LinkCell';
import { WaterInfoScene } from './WaterInfoScene';

/** A page about a fishing water whose rows lead out of the app. */
export abstract class WaterLinksScene<
  Tag extends SceneTag,
  Item extends HeldList.Item,
> extends WaterInfoScene<Tag, Item> {
  protected abstract readonly presenter: ListPresenter<Item, LinkCell.Model>;

  private readonly openLink = (url: string | undefined) => {
    if (url !== undefined) this.router.openUrl(url);
  };

  protected override renderRow(item: Item) {
    return <LinkCell model={this.presenter.cell(item)} onPressLink={this.openLink} />;
  }
}
