/*
 * Shows the signed-in user's spots with the shared list scene, adding only texts, presenter and
 * interactor. The owner isn't taken from the route: the interactor asks for the current user's id
 * itself.
 */
import { SceneTag } from '@/core/SceneTag';
import { newBar } from '@/scenes/shared/PushedScene';
import { FishingSpotListPresenter } from '../shared/list/FishingSpotListPresenter';
import { FishingSpotListScene } from '../shared/list/FishingSpotListScene';
import { MyFishingSpotsInteractor } from './MyFishingSpotsInteractor';
import { MyFishingSpotsLocalization } from './MyFishingSpotsLocalization';

/** The signed-in user's own fishing spots, the secret ones as well. */
export class MyFishingSpotsScene extends FishingSpotListScene<SceneTag.MyFishingSpotsScene> {
  static readonly TAG = SceneTag.MyFishingSpotsScene;

  /**
   * Must stay first, as the bar and the presenter read it while the fields are being set. The
   * interactor needs the presenter in the same way.
   */
  protected readonly texts = MyFishingSpotsLocalization.instance;
  protected readonly bar = newBar(this.texts.title);
  protected readonly presenter = new FishingSpotListPresenter(this.props.model, this.texts);
  protected readonly interactor = new MyFishingSpotsInteractor(this.presenter, this.router);
}
