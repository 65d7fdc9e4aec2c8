/** A notice at the top of the feed. */
export class Announcement {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  title?: string;
  subtitle?: string;
  url?: string;
  type?: Announcement.Type;
  /** Its place among the announcements. */
  index?: number;
  /** Of the newest release, where the notice is about one. */
  latestAppVersion?: string;
  latestAppBuild?: string;
}

export namespace Announcement {
  export enum Type {
    fishingProhibition = 'fishing_prohibition',
    latestIosApp = 'latest_ios_app',
    latestAndroidApp = 'latest_android_app',
  }
}
