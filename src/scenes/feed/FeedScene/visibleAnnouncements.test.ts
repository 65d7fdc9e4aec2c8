import { Configuration } from '@/core/Configuration';
import { Announcement } from '@/data/models/Announcement';
import { visibleAnnouncements } from './visibleAnnouncements';

const { Type } = Announcement;

test.each([
  [Type.fishingProhibition, '2.1', '7', true],
  ['something_new', '2.1', '7', true],
  [Type.latestIosApp, '2.2', '8', false],
  [Type.latestAndroidApp, '2.1', '7', false],
  [Type.latestAndroidApp, '2.1', '8', true],
  [Type.latestAndroidApp, undefined, undefined, true],
])('%s of version %s (%s) shows on Android with 2.1 (7): %s', (type, version, build, shows) => {
  Object.assign(Configuration.instance, { appVersionNumber: '2.1', appBuildNumber: '7' });
  const release = { type, latestAppVersion: version, latestAppBuild: build };
  const announcement = Object.assign(new Announcement(), release);
  expect(visibleAnnouncements([announcement])).toEqual(shows ? [announcement] : []);
});
