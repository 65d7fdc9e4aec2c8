/*
 * Puts the feed on the screen and joins its parts: the presenter writes to the model, the
 * interactor works through presenter and router, and the views report presses and scrolling back.
 * The sliding bar holds the navigation, with tabs and cards below it. The banner follows the list
 * and the floating button comes last, so that they lie on top where they overlap.
 */
import { View } from 'react-native';
import { CardListView } from '@/scenes/shared/cards/CardListView';
import { TabScene } from '@/scenes/shared/TabScene';
import { TabView } from '@/ui/kit/buttons/TabView';
import { slideControls } from '@/ui/kit/navigation/slideControls';
import { SlidingBarView } from '@/ui/kit/navigation/SlidingBarView';
import { FeedFloatingButton } from './FeedFloatingButton';
import { FeedHeaderView } from './FeedHeaderView';
import { FeedInteractor } from './FeedInteractor';
import { FeedModels } from './FeedModels';
import { FeedNavigationView } from './FeedNavigationView';
import { FeedPresenter } from './FeedPresenter';
import { FeedStyle } from './FeedStyle';
import { FeedUpdatesBannerView } from './FeedUpdatesBannerView';

/** The first tab: what is new. */
export class FeedScene extends TabScene<FeedModels.Model> {
  static readonly Model = FeedModels.Model;

  /**
   * Has to stand before the interactor, whose initializer already uses it.
   */
  private readonly presenter = new FeedPresenter(this.props.model);
  protected readonly interactor = new FeedInteractor(
    this.presenter,
    this.router,
    this.props.delegate,
  );

  private readonly onScroll = (offset: number, previousOffset: number) => {
    const { navigationView, floatingButton } = this.props.model;
    // Bar and floating button are handed over together, so one scroll governs both.
    slideControls([navigationView, floatingButton], offset, previousOffset);
    // Only a scroll that comes from further down clears the banner: from 40 to 0 it does, from -10
    // back to 0 it doesn't. News that comes in while the reader is at the top so keeps its banner
    // through a bounce.
    if (previousOffset > 0) this.interactor.shouldUpdateUpdatesBanner(offset);
  };

  /**
   * A finished drag counts wherever it began. Pulling from 0 to -30 is passed over in onScroll,
   * but letting go there clears the banner.
   */
  private readonly onScrollEndDrag = (offset: number) =>
    this.interactor.shouldUpdateUpdatesBanner(offset);

  override render() {
    const { model } = this.props;
    const { interactor, presenter } = this;
    const style = FeedStyle.instance;
    // The logo goes straight to the presenter, as it only scrolls, while the banner's press goes
    // through the interactor, which also takes the banner away. renderHeader looks up the header
    // model when it is called and so finds the latest one.
    return (
      <View style={style.layout.content}>
        <SlidingBarView
          model={model.navigationView}
          bar={
            <FeedNavigationView
              onPressBestCatches={() => interactor.shouldHandleNavigationBestCatchesAction()}
              onPressLogo={() => presenter.presentScrollToTop()}
              onPressActiveUsers={() => interactor.shouldHandleNavigationLeaderboardAction()}
            />
          }
        >
          <TabView
            model={model.tabView}
            onPressTab={(tab) => interactor.shouldHandleTabAction(tab)}
          />
          <View style={style.layout.content}>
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
              onPress={() => interactor.shouldHandleBannerAction()}
              style={style.layout.banner}
            />
          </View>
        </SlidingBarView>
        <FeedFloatingButton
          model={model.floatingButton}
          onPress={() => interactor.shouldHandleFloatingButtonAction()}
        />
      </View>
    );
  }
}
