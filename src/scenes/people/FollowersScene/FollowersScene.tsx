import { SceneTag } from '@/core/SceneTag';
import type { User } from '@/data/models/User';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { PeoplePresenter } from '@/scenes/shared/people/PeoplePresenter';
import { PeopleScene } from '@/scenes/shared/people/PeopleScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { FollowersInteractor } from './FollowersInteractor';
import { FollowersLocalization } from './FollowersLocalization';

const texts = FollowersLocalization.instance;

/** Who follows somebody or a fishing water. */
export class FollowersScene extends PeopleScene<SceneTag.FollowersScene> {
  static readonly TAG = SceneTag.FollowersScene;
  static readonly Model = ListPresenter.Model<User>;

  protected readonly bar = newBar(texts.title);
  protected override readonly noItemsText = texts.noItemsText;
  protected readonly presenter = new PeoplePresenter(this.props.model, texts);
  protected readonly interactor = new FollowersInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );
}
