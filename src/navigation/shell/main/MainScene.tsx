import { type Component, createRef } from 'react';
import { View } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import type { SceneProps, TabDelegate, TabProps } from '@/navigation/SceneProps';
import { FeedScene } from '@/scenes/feed/FeedScene/FeedScene';
import { FishingWatersScene } from '@/scenes/fishingWaters/FishingWatersScene/FishingWatersScene';
import { NotificationsScene } from '@/scenes/notifications/NotificationsScene/NotificationsScene';
import { MyProfileScene } from '@/scenes/profiles/MyProfileScene/MyProfileScene';
import { RoutedScene } from '@/scenes/shared/RoutedScene';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { SceneFrame } from '@/ui/kit/navigation/SceneFrame';
import { MainInteractor } from './MainInteractor';
import { MainModels } from './MainModels';
import { MainPresenter } from './MainPresenter';
import { MainRouter } from './MainRouter';
import { MainStyle } from './MainStyle';
import { MainTabContainerView } from './MainTabContainerView';
import { MainTabView } from './MainTabView';
import { NoInternetConnectionView } from './NoInternetConnectionView';

const { Tab } = MainModels;

interface TabClass<Model> {
  readonly Model: new () => Model;
  new (props: TabProps<Model>): Component<TabProps<Model>>;
}

/** Where a signed-in user starts: four tabs, all of them alive at once, and the add menu. */
export class MainScene extends RoutedScene<MainScene.Props> {
  static readonly TAG = SceneTag.MainScene;

  readonly modals = createRef<ModalHosts>();
  protected override readonly router = new MainRouter(this);
  protected override readonly interactor = new MainInteractor(
    new MainPresenter(this.props.model, this.router),
    this.router,
  );

  /** Each part redraws itself; drawn anew, the tabs would lose all that they hold. */
  override shouldComponentUpdate() {
    return false;
  }

  private renderTab<Model>(tab: MainModels.ScreenTab, Screen: TabClass<Model>) {
    const { model, navigation } = this.props;
    const delegate: TabDelegate = {
      modals: this.modals,
      showDotTab: () => this.interactor.shouldShowDotTab(tab),
      feedDidLoad: () => this.interactor.shouldStartWhatCanWait(),
    };
    return (
      <MainTabContainerView model={model.containers[tab]}>
        <Screen model={new Screen.Model()} navigation={navigation} delegate={delegate} />
      </MainTabContainerView>
    );
  }

  override render() {
    const { model } = this.props;
    return (
      <SceneFrame modals={this.modals}>
        <NoInternetConnectionView model={model.noInternetConnectionView} />
        <View style={MainStyle.instance.layout.tabs}>
          {this.renderTab(Tab.feed, FeedScene)}
          {this.renderTab(Tab.fishingWaters, FishingWatersScene)}
          {this.renderTab(Tab.notifications, NotificationsScene)}
          {this.renderTab(Tab.profile, MyProfileScene)}
        </View>
        <MainTabView
          model={model.tabView}
          onTouchTab={(tab) => this.interactor.shouldStartTab(tab)}
          onPressTab={(tab) => this.interactor.shouldHandleTabSelection(tab)}
        />
      </SceneFrame>
    );
  }
}

export namespace MainScene {
  export type Props = SceneProps<SceneTag.MainScene, Model>;

  export class Model {
    readonly noInternetConnectionView = new NoInternetConnectionView.Model();
    readonly tabView = new MainTabView.Model(Tab.feed);
    readonly containers = {
      [Tab.feed]: new MainTabContainerView.Model(true),
      [Tab.fishingWaters]: new MainTabContainerView.Model(false),
      [Tab.notifications]: new MainTabContainerView.Model(false),
      [Tab.profile]: new MainTabContainerView.Model(false),
    };
  }
}
