import { getCloud } from './cloud';

/** Connects now, so that a fault in the settings shows while the app starts. */
export async function configureCloud(): Promise<void> {
  getCloud();
}
