import { SceneTag } from '@/core/SceneTag';
import { CardListView } from '@/scenes/shared/cards/CardListView';
import { newBar, PushedScene } from '@/scenes/shared/PushedScene';
import { TabView } from '@/ui/kit/buttons/TabView';
import { BestCatchesInteractor } from './BestCatchesInteractor';
import { BestCatchesLocalization } from './BestCatchesLocalization';
import { BestCatchesModels } from './BestCatchesModels';
import { BestCatchesPresenter } from './BestCatchesPresenter';

/** The most liked catch of each week, and of each month. */
export class BestCatchesScene extends PushedScene<
  SceneTag.BestCatchesScene,
  BestCatchesModels.Model
> {
  static readonly TAG = SceneTag.BestCatchesScene;
  static readonly Model = BestCatchesModels.Model;

  protected readonly bar = newBar(BestCatchesLocalization.instance.title);
  private readonly presenter = new BestCatchesPresenter(this.props.model);
  protected readonly interactor = new BestCatchesInteractor(this.presenter, this.router);

  override renderContent() {
    const { model } = this.props;
    return (
      <>
        <TabView
          model={model.tabView}
          onPressTab={(tab) => this.interactor.shouldHandleTabAction(tab)}
        />
        <CardListView
          model={model.listView}
          presenter={this.presenter}
          interactor={this.interactor}
        />
      </>
    );
  }
}
