import { SceneTag } from '@/core/SceneTag';
import type { User } from '@/data/models/User';
import { newBar } from '@/scenes/shared/PushedScene';
import { SearchModel } from '@/scenes/shared/search/SearchModel';
import { SearchScene } from '@/scenes/shared/search/SearchScene';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import { UserCell } from '@/ui/shared/rows/UserCell';
import { SearchUsersInteractor } from './SearchUsersInteractor';
import { SearchUsersLocalization } from './SearchUsersLocalization';
import { SearchUsersPresenter } from './SearchUsersPresenter';

const texts = SearchUsersLocalization.instance;

/** Finds people by the words in their names. */
export class SearchUsersScene extends SearchScene<SceneTag.SearchUsersScene, User> {
  static readonly TAG = SceneTag.SearchUsersScene;
  static readonly Model = SearchModel<User>;

  protected readonly bar = newBar(texts.title);
  protected readonly texts = texts;
  private readonly presenter = new SearchUsersPresenter(this.props.model);
  protected readonly interactor = new SearchUsersInteractor(this.presenter, this.router);

  private readonly openUser = (id: string) => this.router.navigateToUserProfile(id);

  protected override renderCell(user: User) {
    return (
      <UnderlinedRow>
        <UserCell model={this.presenter.cell(user)} onPress={this.openUser} />
      </UnderlinedRow>
    );
  }
}
