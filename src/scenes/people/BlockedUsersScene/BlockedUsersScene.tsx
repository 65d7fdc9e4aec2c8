import { SceneTag } from '@/core/SceneTag';
import { SceneRouter } from '@/navigation/SceneRouter';
import { newBar } from '@/scenes/shared/PushedScene';
import type { UserCell } from '@/ui/shared/rows/UserCell';
import { PeopleScene } from '../shared/PeopleScene';
import { BlockedUsersInteractor } from './BlockedUsersInteractor';
import { BlockedUsersLocalization } from './BlockedUsersLocalization';
import { BlockedUsersPresenter } from './BlockedUsersPresenter';

/** Whom the signed-in user doesn't want to hear of. */
export class BlockedUsersScene extends PeopleScene<SceneTag.BlockedUsersScene> {
  static readonly TAG = SceneTag.BlockedUsersScene;

  protected readonly texts = BlockedUsersLocalization.instance;
  protected readonly bar = newBar(this.texts.title);
  protected readonly router = new SceneRouter(this);
  protected readonly presenter = new BlockedUsersPresenter(this.props.model, this.texts);
  protected readonly interactor = new BlockedUsersInteractor(this.presenter, this.router);

  userCellOnPressButton(_: UserCell, userId: string | undefined) {
    this.interactor.shouldUnblock(userId);
  }
}
