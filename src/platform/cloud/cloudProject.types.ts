import type { FirebaseOptions } from 'firebase/app';

/** Where the app's data lives: a project in the cloud, or the local backend at an address. */
export type CloudProject =
  { kind: 'cloud'; options: FirebaseOptions } | { kind: 'local'; address: string };
