import * as crashlytics from '@react-native-firebase/crashlytics';
import { hasFirebase } from './phoneFirebase';

export async function setCrashUser(id: string): Promise<void> {
  if (hasFirebase) await crashlytics.setUserId(crashlytics.getCrashlytics(), id);
}

export async function setCrashAttributes(attributes: Record<string, string>): Promise<void> {
  if (hasFirebase) await crashlytics.setAttributes(crashlytics.getCrashlytics(), attributes);
}

export function logCrashLine(line: string): void {
  if (hasFirebase) crashlytics.log(crashlytics.getCrashlytics(), line);
}

export function recordCrashError(error: Error): void {
  if (hasFirebase) crashlytics.recordError(crashlytics.getCrashlytics(), error);
}
