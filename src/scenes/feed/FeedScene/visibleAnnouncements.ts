import { Configuration } from '@/core/Configuration';
import { Announcement } from '@/data/models/Announcement';
import { operatingSystem } from '@/platform/operatingSystem';

const RELEASES = {
  [Announcement.Type.latestIosApp]: 'ios',
  [Announcement.Type.latestAndroidApp]: 'android',
};

/** Without new releases for other phones, and without the one that is running. */
export function visibleAnnouncements(announcements: Announcement[]): Announcement[] {
  return announcements.filter(({ type, latestAppVersion, latestAppBuild }) => {
    if (type !== Announcement.Type.latestIosApp && type !== Announcement.Type.latestAndroidApp) {
      return true;
    }
    const { appVersionNumber, appBuildNumber } = Configuration.instance;
    const isRunning = latestAppVersion === appVersionNumber && latestAppBuild === appBuildNumber;
    return RELEASES[type] === operatingSystem && !isRunning;
  });
}
