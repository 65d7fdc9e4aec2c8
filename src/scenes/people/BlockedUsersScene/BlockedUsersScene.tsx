import { SceneTag } from '@/core/SceneTag';
import type { User } from '@/data/models/User';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { PeopleScene } from '@/scenes/shared/people/PeopleScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { BlockedUsersInteractor } from './BlockedUsersInteractor';
import { BlockedUsersLocalization } from './BlockedUsersLocalization';
import { BlockedUsersPresenter } from './BlockedUsersPresenter';

const texts = BlockedUsersLocalization.instance;

/** Whom the signed-in user doesn't want to hear of. */
export class BlockedUsersScene extends PeopleScene<SceneTag.BlockedUsersScene> {
  static readonly TAG = SceneTag.BlockedUsersScene;
  static readonly Model = ListPresenter.Model<User>;

  protected readonly bar = newBar(texts.title);
  protected override readonly noItemsText = texts.noItemsText;
  protected readonly presenter = new BlockedUsersPresenter(this.props.model, texts);
  protected readonly interactor = new BlockedUsersInteractor(this.presenter, this.router);

  protected override readonly onPressButton = (userId: string) =>
    this.interactor.shouldUnblock(userId);
}
