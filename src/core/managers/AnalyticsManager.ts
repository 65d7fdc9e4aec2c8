import type { User } from '@/data/models/User';
import { logAnalyticsEvent, setAnalyticsUser } from '@/platform/analytics';
import { AnalyticsEvent } from './AnalyticsEvent';

/** Nobody has to wait for analytics: a failure goes to the console and no further. */
export class AnalyticsManager {
  async setUser(user?: User): Promise<void> {
    const id = user?.uuid;
    if (id !== undefined) await attempt('setUser', () => setAnalyticsUser(id));
  }

  async removeUser(): Promise<void> {
    await attempt('removeUser', () => setAnalyticsUser(null));
  }

  async trackEvent(event: AnalyticsEvent): Promise<void> {
    await attempt('trackEvent', () => logAnalyticsEvent(this.eventName(event), event.parameters()));
  }

  /** A page about something also tells what that is. */
  trackPress(
    screenName: AnalyticsEvent.ScreenName,
    buttonName: AnalyticsEvent.ButtonName,
    entity?: AnalyticsEvent.Entity,
  ) {
    const event = new AnalyticsEvent(AnalyticsEvent.Type.onPress, screenName);
    event.buttonName = buttonName;
    event.entityType = entity?.type;
    event.entityId = entity?.id;
    void this.trackEvent(event);
  }

  eventName(event: AnalyticsEvent): string {
    return `lumaro_${event.type}`;
  }
}

async function attempt(operation: string, action: () => Promise<void>) {
  try {
    await action();
  } catch (error) {
    console.error(`AnalyticsManager ${operation} error: ${error}`);
  }
}
