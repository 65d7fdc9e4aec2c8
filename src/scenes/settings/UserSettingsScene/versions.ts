import { Configuration } from '@/core/Configuration';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { systemVersion } from '@/platform/device';
import { operatingSystem } from '@/platform/operatingSystem';

export type Versions = [
  system: string,
  systemVersion: string,
  appVersion: string,
  appBuild: string,
];

/** What a report of a problem should tell. */
export function versions(): Versions {
  const { iOSTitle, androidTitle } = ApplicationLocalization.instance;
  const { appVersionNumber, appBuildNumber } = Configuration.instance;
  const system = operatingSystem === 'ios' ? iOSTitle : androidTitle;
  return [system, systemVersion, appVersionNumber, appBuildNumber];
}
