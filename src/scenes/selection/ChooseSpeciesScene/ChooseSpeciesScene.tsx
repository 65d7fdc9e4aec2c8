import { SceneTag } from '@/core/SceneTag';
import type { Species } from '@/data/models/Species';
import { ChoiceModel } from '@/scenes/shared/choice/ChoiceModel';
import { ChoiceScene } from '@/scenes/shared/choice/ChoiceScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { ChooseSpeciesInteractor } from './ChooseSpeciesInteractor';
import { ChooseSpeciesLocalization } from './ChooseSpeciesLocalization';
import { ChooseSpeciesPresenter } from './ChooseSpeciesPresenter';

const texts = ChooseSpeciesLocalization.instance;

/** Finds a fish by any of its names. */
export class ChooseSpeciesScene extends ChoiceScene<SceneTag.ChooseSpeciesScene, Species> {
  static readonly TAG = SceneTag.ChooseSpeciesScene;
  static readonly Model = ChoiceModel<Species>;

  protected readonly bar = newBar(texts.title);
  protected readonly texts = texts;
  protected readonly presenter = new ChooseSpeciesPresenter(this.props.model);
  protected readonly interactor = new ChooseSpeciesInteractor(
    this.presenter,
    this.router,
    this.props.route.params,
  );
}
