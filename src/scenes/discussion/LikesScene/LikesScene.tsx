import { SceneTag } from '@/core/SceneTag';
import type { Like } from '@/data/models/Like';
import { SceneRouter } from '@/navigation/SceneRouter';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { SeparatorCell } from '@/ui/kit/lists/SeparatorCell';
import { UserCell } from '@/ui/shared/rows/UserCell';
import { LikesInteractor } from './LikesInteractor';
import { LikesLocalization } from './LikesLocalization';
import { LikesPresenter } from './LikesPresenter';

/** Who likes a catch or post. */
export class LikesScene extends ListScene<SceneTag.LikesScene, Like> implements UserCell.Delegate {
  static readonly TAG = SceneTag.LikesScene;
  static readonly Model = ListPresenter.Model<Like>;

  protected readonly bar = newBar(LikesLocalization.instance.title);
  protected readonly router = new SceneRouter(this);
  private readonly presenter = new LikesPresenter(this.props.model);
  protected readonly interactor = new LikesInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );
  private readonly separator = new SeparatorCell.Model();

  userCellOnPressContainer(_: unknown, userId: string | undefined) {
    if (userId) this.router.navigateToUserProfile(userId);
  }

  protected override renderCell(like: Like) {
    return (
      <>
        <UserCell model={this.presenter.cell(like)} delegate={this} />
        <SeparatorCell model={this.separator} />
      </>
    );
  }
}
