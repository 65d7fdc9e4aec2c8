import Constants from 'expo-constants';
import type { CloudProject } from './cloudProject.types';

export function cloudProject(): CloudProject {
  const extra = Constants.expoConfig?.extra;
  if (extra?.firebase) return { kind: 'cloud', options: extra.firebase };
  // The local backend serves the page, too.
  return { kind: 'local', address: extra?.localBackend ?? location.origin };
}
