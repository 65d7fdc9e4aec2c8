import { Component } from 'react';
import { View } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import type { TabProps } from '@/navigation/SceneProps';
import { CardListView } from '@/scenes/shared/cards/CardListView';
import { TabView } from '@/ui/kit/buttons/TabView';
import { FeedFloatingButton } from './FeedFloatingButton';
import { FeedHeaderView } from './FeedHeaderView';
import { FeedInteractor } from './FeedInteractor';
import { FeedModels } from './FeedModels';
import { FeedNavigationView } from './FeedNavigationView';
import { FeedPresenter } from './FeedPresenter';
import { FeedRouter } from './FeedRouter';
import { FeedStyle } from './FeedStyle';
import { FeedUpdatesBannerView } from './FeedUpdatesBannerView';

/** A finger at rest trembles less than this. */
const SCROLL_RANGE = 3;

/** The first tab: what is new. */
export class FeedScene
  extends Component<TabProps<FeedModels.Model>>
  implements TabView.Delegate, FeedNavigationView.Delegate
{
  static readonly TAG = SceneTag.FeedScene;
  static readonly Model = FeedModels.Model;

  readonly modals = this.props.delegate?.modals;
  private readonly presenter = new FeedPresenter(this.props.model);
  private readonly interactor = new FeedInteractor(
    this.presenter,
    new FeedRouter(this),
    this.props.delegate,
  );

  override componentDidMount() {
    this.interactor.shouldSetupScene();
  }

  override componentWillUnmount() {
    this.interactor.shouldEndScene();
  }

  tabViewOnPressAction(_: TabView, tab: number) {
    this.interactor.shouldHandleTabAction(tab);
    // A short list can't be scrolled to bring them back.
    this.showControls(true);
  }

  feedNavigationViewOnPressBestCatchesButton() {
    this.interactor.shouldHandleNavigationBestCatchesAction();
  }

  feedNavigationViewOnPressLogoImage() {
    this.presenter.presentScrollToTop();
  }

  feedNavigationViewOnPressActiveUsersButton() {
    this.interactor.shouldHandleNavigationLeaderboardAction();
  }

  /** Who reads on has more room; who turns back finds the bar and the button again. */
  private readonly onScroll = (offset: number, previousOffset: number) => {
    // Beyond its top the list only bounces.
    const distance = Math.max(offset, 0) - Math.max(previousOffset, 0);
    if (Math.abs(distance) >= SCROLL_RANGE) this.showControls(distance < 0);
    if (previousOffset > 0) this.interactor.shouldUpdateUpdatesBanner(offset);
  };

  private readonly onScrollEndDrag = (offset: number) =>
    this.interactor.shouldUpdateUpdatesBanner(offset);

  private showControls(isVisible: boolean) {
    const { navigationView, floatingButton } = this.props.model;
    for (const { viewInterface } of [navigationView, floatingButton]) {
      if (isVisible) viewInterface?.show();
      else viewInterface?.hide();
    }
  }

  override render() {
    const { model } = this.props;
    const { interactor, presenter } = this;
    const style = FeedStyle.instance;
    return (
      <View style={style.layout.content}>
        <FeedNavigationView model={model.navigationView} delegate={this}>
          <TabView model={model.tabView} delegate={this} />
          <View style={style.layout.content}>
            <CardListView
              style={style}
              model={model.listView}
              presenter={presenter}
              interactor={interactor}
              renderHeader={() => (
                <FeedHeaderView model={model.headerView} delegate={interactor.header} />
              )}
              onScroll={this.onScroll}
              onScrollEndDrag={this.onScrollEndDrag}
            />
            <FeedUpdatesBannerView
              model={model.bannerView}
              onPressContainer={() => interactor.shouldHandleBannerAction()}
              style={style.layout.banner}
            />
          </View>
        </FeedNavigationView>
        <FeedFloatingButton
          model={model.floatingButton}
          onPress={() => interactor.shouldHandleFloatingButtonAction()}
        />
      </View>
    );
  }
}
