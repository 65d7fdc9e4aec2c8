import * as analytics from '@react-native-firebase/analytics';
import { hasFirebase } from './phoneFirebase';

/** Null when nobody is signed in any more. */
export async function setAnalyticsUser(id: string | null): Promise<void> {
  if (hasFirebase) await analytics.setUserId(analytics.getAnalytics(), id);
}

export async function logAnalyticsEvent(
  name: string,
  parameters: Record<string, string>,
): Promise<void> {
  if (hasFirebase) analytics.logEvent(analytics.getAnalytics(), name, parameters);
}
