import { Component, createRef } from 'react';
import { SceneTag } from '@/core/SceneTag';
import type { SceneProps } from '@/navigation/SceneProps';
import { CardListView } from '@/scenes/shared/cardList/CardListView';
import { TabView } from '@/ui/kit/buttons/TabView';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { SceneFrame } from '@/ui/kit/navigation/SceneFrame';
import { BestCatchesInteractor } from './BestCatchesInteractor';
import { BestCatchesLocalization } from './BestCatchesLocalization';
import { BestCatchesModels } from './BestCatchesModels';
import { BestCatchesPresenter } from './BestCatchesPresenter';
import { BestCatchesRouter } from './BestCatchesRouter';
import { BestCatchesStyle } from './BestCatchesStyle';

/** The most liked catch of each week, and of each month. */
export class BestCatchesScene
  extends Component<SceneProps<SceneTag.BestCatchesScene, BestCatchesModels.Model>>
  implements NavigationView.Delegate, TabView.Delegate
{
  static readonly TAG = SceneTag.BestCatchesScene;
  static readonly Model = BestCatchesModels.Model;

  readonly modals = createRef<ModalHosts>();
  private readonly router = new BestCatchesRouter(this);
  private readonly presenter = new BestCatchesPresenter(this.props.model);
  private readonly interactor = new BestCatchesInteractor(this.presenter, this.router);

  override componentDidMount() {
    this.interactor.shouldSetupScene();
  }

  override componentWillUnmount() {
    this.interactor.shouldEndScene();
  }

  navigationViewOnPressBackButton() {
    this.router.dismissScene();
  }

  tabViewOnPressAction(_: TabView, tab: number) {
    this.interactor.shouldHandleTabAction(tab);
  }

  override render() {
    const { model } = this.props;
    const bar = Object.assign(new NavigationView.Model(), {
      title: BestCatchesLocalization.instance.title,
    });
    return (
      <SceneFrame modals={this.modals}>
        <NavigationView model={bar} delegate={this} />
        <TabView model={model.tabView} delegate={this} />
        <CardListView
          style={BestCatchesStyle.instance}
          model={model.listView}
          presenter={this.presenter}
          interactor={this.interactor}
        />
      </SceneFrame>
    );
  }
}
