import type { User } from '@/data/models/User';
import {
  logCrashLine,
  recordCrashError,
  setCrashAttributes,
  setCrashUser,
} from '@/platform/crashReports';
import { deviceBrand, deviceId } from '@/platform/device';
import { operatingSystem, operatingSystemVersion } from '@/platform/operatingSystem';
import { Configuration } from './Configuration';

export class CrashManager {
  /** Without a user the reports belong to nobody. Always succeeds. */
  async setUser(user?: User): Promise<void> {
    const { appVersionNumber, appBuildNumber } = Configuration.instance;
    await Promise.allSettled([
      setCrashUser(user?.uuid ?? ''),
      setCrashAttributes({
        [CrashManager.Attributes.appVersionNumber]: appVersionNumber,
        [CrashManager.Attributes.appBuildNumber]: appBuildNumber,
        [CrashManager.Attributes.device]: `${deviceBrand}, ${deviceId}`,
        [CrashManager.Attributes.platformOS]: operatingSystem,
        [CrashManager.Attributes.platformVersion]: operatingSystemVersion,
      }),
    ]);
  }

  logError({ error, methodName, fileName }: CrashManager.Model) {
    logCrashLine(`File: ${fileName}, method: ${methodName}`);
    recordCrashError(error);
  }
}

export namespace CrashManager {
  /** A failure and the operation that it stopped. */
  export class Model {
    constructor(
      readonly error: Error,
      readonly methodName: string,
      readonly fileName: string,
    ) {}
  }

  export enum Attributes {
    appVersionNumber = 'app_version_number',
    appBuildNumber = 'app_build_number',
    device = 'device',
    platformOS = 'platform_os',
    platformVersion = 'platform_version',
  }
}
