import type { Feed } from '@/data/models/Feed';
import type { FishingSpot } from '@/data/models/FishingSpot';
import type { Review } from '@/data/models/Review';
import type { Share } from '@/navigation/Share';
import type { Stop } from '@/platform/stop.types';
import { EventChannel } from './EventChannel';
import { SceneTag } from './SceneTag';

/** Carries news and signals between screens that don't know each other. */
export class EventManager {
  static readonly instance = new EventManager();

  // Signals that change what the root scene shows

  private readonly socialSignIn = new EventChannel<[]>(SceneTag.AuthenticationScene);
  readonly sendAuthenticationConnectEvent = this.socialSignIn.send;
  readonly observeAuthenticationConnectEvent = this.socialSignIn.observe;

  private readonly login = new EventChannel<[]>(SceneTag.LoginScene);
  readonly sendLoginEvent = this.login.send;
  readonly observeLoginEvent = this.login.observe;

  private readonly permissions = new EventChannel<[]>(SceneTag.OnboardingLocationPermissionsScene);
  readonly sendOnboardingPermissionsCompleteEvent = this.permissions.send;
  readonly observeOnboardingPermissionsCompleteEvent = this.permissions.observe;

  /** Logging out and removing the account are one event: each reaches the listeners of both. */
  private readonly signOut = new EventChannel<[]>(SceneTag.UserSettingsScene);
  readonly sendUserSettingsLogoutEvent = this.signOut.send;
  readonly observeUserSettingsLogoutEvent = this.signOut.observe;
  readonly sendUserSettingsRemoveAccountEvent = this.signOut.send;
  readonly observeUserSettingsRemoveAccountEvent = this.signOut.observe;

  private readonly openedShare = new EventChannel<[share: Share]>('click_share');
  readonly sendClickShareEvent = this.openedShare.send;
  readonly observeClickShareEvent = this.openedShare.observe;

  /** Asks for the tab with the user's own profile, from wherever in the app. */
  private readonly myProfile = new EventChannel<[]>('my_profile');
  readonly sendMyProfileEvent = this.myProfile.send;
  readonly observeMyProfileEvent = this.myProfile.observe;

  // Items that were added

  private readonly items = new Map<EventManager.Event, EventChannel<[EventManager.Model]>>();

  sendEvent(event: EventManager.Event, model: EventManager.Model) {
    this.itemChannel(event).send(model);
  }

  observeEvent(event: EventManager.Event, listener: (model: EventManager.Model) => void): Stop {
    return this.itemChannel(event).observe(listener);
  }

  private itemChannel(event: EventManager.Event) {
    const channel = this.items.get(event) ?? new EventChannel<[EventManager.Model]>(event);
    this.items.set(event, channel);
    return channel;
  }
}

export namespace EventManager {
  export enum Event {
    addCatch = 'add_catch',
    addPost = 'add_post',
    addFishingSpot = 'add_fishing_spot',
    addFishingTrip = 'add_fishing_trip',
    addReview = 'add_review',
  }

  export class Model {
    constructor(
      readonly id: string,
      readonly entity: Feed | FishingSpot | Review,
    ) {}
  }
}
