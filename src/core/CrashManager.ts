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
        app_version_number: appVersionNumber,
        app_build_number: appBuildNumber,
        device: `${deviceBrand}, ${deviceId}`,
        platform_os: operatingSystem,
        platform_version: operatingSystemVersion,
      }),
    ]);
  }

  /** A failure and the operation that it stopped. */
  logError(error: Error, methodName: string, fileName: string) {
    logCrashLine(`File: ${fileName}, method: ${methodName}`);
    recordCrashError(error);
  }
}
