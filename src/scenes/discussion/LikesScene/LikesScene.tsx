import { SceneTag } from '@/core/SceneTag';
import type { Like } from '@/data/models/Like';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { PeopleScene } from '@/scenes/shared/people/PeopleScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { LikesInteractor } from './LikesInteractor';
import { LikesLocalization } from './LikesLocalization';
import { LikesPresenter } from './LikesPresenter';

/** Who likes a catch or post. */
export class LikesScene extends PeopleScene<SceneTag.LikesScene, Like> {
  static readonly TAG = SceneTag.LikesScene;
  static readonly Model = ListPresenter.Model<Like>;

  protected readonly bar = newBar(LikesLocalization.instance.title);
  protected readonly presenter = new LikesPresenter(this.props.model);
  protected readonly interactor = new LikesInteractor(
    this.props.route.params,
    this.presenter,
    this.router,
  );
}
