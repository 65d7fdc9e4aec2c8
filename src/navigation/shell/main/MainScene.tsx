import { Component, createRef, type ReactElement } from 'react';
import { View } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import type { SceneProps, TabDelegate } from '@/navigation/SceneProps';
import { FeedScene } from '@/scenes/feed/FeedScene/FeedScene';
import { FishingWatersScene } from '@/scenes/fishingWaters/FishingWatersScene/FishingWatersScene';
import { NotificationsScene } from '@/scenes/notifications/NotificationsScene/NotificationsScene';
import { MyProfileScene } from '@/scenes/profiles/MyProfileScene/MyProfileScene';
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
type Tab = MainModels.Tab;

/** Where a signed-in user starts: four tabs, all of them alive at once, and the add menu. */
export class MainScene extends Component<MainScene.Props> implements MainTabView.Delegate {
  static readonly TAG = SceneTag.MainScene;

  readonly modals = createRef<ModalHosts>();
  private readonly router = new MainRouter(this);
  private readonly interactor = new MainInteractor(
    new MainPresenter(this.props.model, this.router),
    this.router,
  );

  override componentDidMount() {
    this.interactor.shouldSetupScene();
  }

  override componentWillUnmount() {
    this.interactor.shouldEndScene();
  }

  /** Each part redraws itself; drawn anew, the tabs would lose all that they hold. */
  override shouldComponentUpdate() {
    return false;
  }

  mainTabViewOnTouchTab(_view: MainTabView, tab: MainModels.ScreenTab) {
    this.interactor.shouldStartTab(tab);
  }

  mainTabViewOnPressTab(_view: MainTabView, tab: Tab) {
    this.interactor.shouldHandleTabSelection(tab);
  }

  /** To be handed to the screen of the tab. */
  private tabDelegate(tab: MainModels.ScreenTab): TabDelegate {
    return {
      modals: this.modals,
      showDotTab: () => this.interactor.shouldShowDotTab(tab),
      feedDidLoad: () => this.interactor.shouldStartWhatCanWait(),
    };
  }

  private renderTab(tab: MainModels.ScreenTab, screen: ReactElement) {
    return (
      <MainTabContainerView model={this.props.model.containers[tab]}>{screen}</MainTabContainerView>
    );
  }

  override render() {
    const { model, navigation } = this.props;
    return (
      <SceneFrame modals={this.modals}>
        <NoInternetConnectionView model={model.noInternetConnectionView} />
        <View style={MainStyle.instance.layout.tabs}>
          {this.renderTab(
            Tab.feed,
            <FeedScene
              model={new FeedScene.Model()}
              navigation={navigation}
              delegate={this.tabDelegate(Tab.feed)}
            />,
          )}
          {this.renderTab(
            Tab.fishingWaters,
            <FishingWatersScene
              model={new FishingWatersScene.Model()}
              navigation={navigation}
              delegate={this.tabDelegate(Tab.fishingWaters)}
            />,
          )}
          {this.renderTab(
            Tab.notifications,
            <NotificationsScene
              model={new NotificationsScene.Model()}
              navigation={navigation}
              delegate={this.tabDelegate(Tab.notifications)}
            />,
          )}
          {this.renderTab(
            Tab.profile,
            <MyProfileScene
              model={new MyProfileScene.Model()}
              navigation={navigation}
              delegate={this.tabDelegate(Tab.profile)}
            />,
          )}
        </View>
        <MainTabView model={model.tabView} delegate={this} />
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
