import { SceneTag } from '@/core/SceneTag';
import type { County } from '@/data/models/County';
import { ChoiceCell } from '@/scenes/shared/choice/ChoiceCell';
import { ChoiceScene } from '@/scenes/shared/choice/ChoiceScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { ChooseCountiesInteractor } from './ChooseCountiesInteractor';
import { ChooseCountiesLocalization } from './ChooseCountiesLocalization';
import { ChooseCountiesModels } from './ChooseCountiesModels';
import { ChooseCountiesPresenter } from './ChooseCountiesPresenter';

const texts = ChooseCountiesLocalization.instance;

/** Narrows something down to a county, or to none. */
export class ChooseCountiesScene extends ChoiceScene<
  SceneTag.ChooseCountiesScene,
  County,
  ChooseCountiesModels.Model
> {
  static readonly TAG = SceneTag.ChooseCountiesScene;
  static readonly Model = ChooseCountiesModels.Model;

  protected readonly bar = newBar(texts.title);
  protected readonly texts = texts;
  protected readonly presenter = new ChooseCountiesPresenter(this.props.model);
  protected readonly interactor = new ChooseCountiesInteractor(
    this.presenter,
    this.router,
    this.props.route.params,
  );

  private readonly onPressAllCounties = () => this.interactor.shouldChooseAllCounties();

  protected override renderHeader() {
    return <ChoiceCell model={this.props.model.allCounties} onPress={this.onPressAllCounties} />;
  }
}
