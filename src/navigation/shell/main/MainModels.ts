import type { EventManager } from '@/core/EventManager';

export namespace MainModels {
  /** In the order of the tab bar. */
  export enum Tab {
    feed = 1,
    fishingWaters,
    /** Opens the add menu and is never selected. */
    add,
    notifications,
    profile,
  }

  export type ScreenTab = Exclude<Tab, Tab.add>;

  export class Model {
    selectedTab: ScreenTab = Tab.feed;
    /** Where something new waits. */
    showDotTabs: readonly ScreenTab[] = [];
    isUpdatingUser = false;
  }

  export type ExperienceEvent =
    EventManager.Event.addCatch | EventManager.Event.addPost | EventManager.Event.addFishingSpot;
}
