import { startTransition } from 'react';
import { EventManager } from '@/core/EventManager';
import { Experience } from '@/data/models/Experience';
import { Feed } from '@/data/models/Feed';
import { FishingSpot } from '@/data/models/FishingSpot';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { Share } from '@/navigation/Share';
import { redraw } from '@/ui/kit/base/redraw';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { showPointsAlert } from '@/ui/shared/alerts/showPointsAlert';
import { showSheet } from '@/ui/shared/alerts/showSheet';
import { CatchPresenter } from '@/ui/shared/presenters/CatchPresenter';
import { FishingSpotPresenter } from '@/ui/shared/presenters/FishingSpotPresenter';
import { PostPresenter } from '@/ui/shared/presenters/PostPresenter';
import { MainLocalization } from './MainLocalization';
import type { MainModels } from './MainModels';
import type { MainRouter } from './MainRouter';
import type { MainScene } from './MainScene';

const { images } = ApplicationStyle;
const { Points } = Experience;

export class MainPresenter {
  private readonly catchPresenter = new CatchPresenter();
  private readonly postPresenter = new PostPresenter();
  private readonly fishingSpotPresenter = new FishingSpotPresenter();

  constructor(
    private readonly model: MainScene.Model,
    private readonly router: MainRouter,
  ) {}

  presentSelectTab(tab: MainModels.ScreenTab) {
    const { tabView, containers } = this.model;
    redraw(tabView, { selectedTab: tab });
    for (const container of Object.values(containers)) {
      const isVisible = container === containers[tab];
      redraw(container, { isVisible, isStarted: container.isStarted || isVisible });
    }
  }

  /** Whatever is being drawn comes before what nobody sees yet. */
  presentStartTabs(tabs: readonly MainModels.ScreenTab[]) {
    for (const tab of tabs) {
      const container = this.model.containers[tab];
      if (container.isStarted) continue;
      startTransition(() => redraw(container, { isStarted: true }));
    }
  }

  presentShowDotTabs(tabs: readonly MainModels.Tab[]) {
    redraw(this.model.tabView, { showDotTabs: tabs });
  }

  presentNoInternetConnectionState(show: boolean) {
    redraw(this.model.noInternetConnectionView, { show });
  }

  presentAddActionSheet() {
    const { router } = this;
    const texts = MainLocalization.instance;
    showSheet(router, [
      {
        title: texts.addCatchActionTitle,
        image: images.fishIcon,
        onPress: () => router.navigateToAddCatch(),
      },
      {
        title: texts.addFishingSpotActionTitle,
        image: images.hookIcon,
        onPress: () => router.navigateToAddFishingSpot(),
      },
      {
        title: texts.addPostActionTitle,
        image: images.editIcon,
        onPress: () => router.navigateToAddPost(),
      },
    ]);
  }

  presentExperienceAlert(event: MainModels.ExperienceEvent, shareOnPress: () => void) {
    showPointsAlert(this.router, this.experience(event), shareOnPress);
  }

  private experience(event: MainModels.ExperienceEvent) {
    const texts = ApplicationLocalization.instance;
    switch (event) {
      case EventManager.Event.addCatch:
        return {
          points: Points.addCatch,
          message: texts.experienceShareCatchAlertMessage,
          image: images.addCatchBadgeIcon,
        };
      case EventManager.Event.addPost:
        return {
          points: Points.addPost,
          message: texts.experienceSharePostAlertMessage,
          image: images.addPostBadgeIcon,
        };
      case EventManager.Event.addFishingSpot:
        return {
          points: Points.addFishingSpot,
          message: texts.experienceShareFishingSpotAlertMessage,
          image: images.addFishingSpotBadgeIcon,
        };
    }
  }

  /** The link to what was added. */
  share(entity: EventManager.Model['entity']): Share | undefined {
    if (entity instanceof FishingSpot) return this.fishingSpotPresenter.share(entity);
    if (!(entity instanceof Feed)) return undefined;
    const isCatch = entity.type === Feed.Type.catch;
    return isCatch ? this.catchPresenter.share(entity) : this.postPresenter.share(entity);
  }
}
