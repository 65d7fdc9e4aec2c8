import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import type { TabProps } from '@/navigation/SceneProps';
import { SceneRouter } from '@/navigation/SceneRouter';
import { CardListView } from '@/scenes/shared/cardList/CardListView';
import { TabView } from '@/ui/kit/buttons/TabView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { FeedFloatingButton } from './FeedFloatingButton';
import { FeedHeaderView } from './FeedHeaderView';
import { FeedInteractor } from './FeedInteractor';
import { FeedModels } from './FeedModels';
import { FeedNavigationView } from './FeedNavigationView';
import { FeedPresenter } from './FeedPresenter';
import { FeedUpdatesBannerView } from './FeedUpdatesBannerView';

const { constant } = ApplicationConstraints;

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
    new SceneRouter(this),
    this.props.delegate,
  );

  override componentDidMount() {
    this.interactor.shouldSetupScene();
  }

  override componentWillUnmount() {
    this.interactor.shouldEndScene();
  }

  tabViewOnPressAction(_: TabView, tab: number) {
    this.interactor.shouldHandleTab(tab);
    // A short list can't be scrolled to bring them back.
    this.showControls(true);
  }

  feedNavigationViewOnPressBestCatchesButton() {
    this.interactor.shouldNavigateToBestCatches();
  }

  feedNavigationViewOnPressLogoImage() {
    this.presenter.presentScrollToTop();
  }

  feedNavigationViewOnPressActiveUsersButton() {
    this.interactor.shouldNavigateToLeaderboard();
  }

  /** Who reads on has more room; who turns back finds the bar and the button again. */
  private readonly onScroll = (offset: number, previousOffset: number) => {
    // Beyond its top the list only bounces.
    const distance = Math.max(offset, 0) - Math.max(previousOffset, 0);
    if (Math.abs(distance) >= SCROLL_RANGE) this.showControls(distance < 0);
    if (offset <= 0 && previousOffset > 0) this.interactor.shouldHandleTop();
  };

  private readonly onScrollEndDrag = (offset: number) => {
    if (offset <= 0) this.interactor.shouldHandleTop();
  };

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
    return (
      <View style={styles.screen}>
        <FeedNavigationView model={model.navigationView} delegate={this}>
          <TabView model={model.tabView} delegate={this} />
          <View style={styles.screen}>
            <CardListView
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
              onPress={() => interactor.shouldHandleBanner()}
              style={styles.banner}
            />
          </View>
        </FeedNavigationView>
        <FeedFloatingButton
          model={model.floatingButton}
          onPress={() => interactor.shouldShareApp()}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  banner: { position: 'absolute', top: constant.x8, alignSelf: 'center' },
});
