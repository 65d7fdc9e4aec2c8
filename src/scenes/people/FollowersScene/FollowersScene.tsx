import { SceneTag } from '@/core/SceneTag';
import { SceneRouter } from '@/navigation/SceneRouter';
import { newBar } from '@/scenes/shared/PushedScene';
import { PeoplePresenter } from '../shared/PeoplePresenter';
import { PeopleScene } from '../shared/PeopleScene';
import { FollowersInteractor } from './FollowersInteractor';
import { FollowersLocalization } from './FollowersLocalization';

/** Who follows somebody or a fishing water. */
export class FollowersScene extends PeopleScene<SceneTag.FollowersScene> {
  static readonly TAG = SceneTag.FollowersScene;

  protected readonly texts = FollowersLocalization.instance;
  protected readonly bar = newBar(this.texts.title);
  protected readonly router = new SceneRouter(this);
  protected readonly presenter = new PeoplePresenter(this.props.model, this.texts);
  protected readonly interactor = new FollowersInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );
}
