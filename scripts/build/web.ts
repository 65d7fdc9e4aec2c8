import { bundle } from './bundle';

/** What the browser version needs to find the local backend behind its own address. */
export const LOCAL_VALUES = {
  LUMARO_ENVIRONMENT: 'development',
  LUMARO_FIREBASE_STORAGE_BASE_URL: '/files',
  LUMARO_FIREBASE_STORAGE_BUCKET_NAME: 'lumaro-local.appspot.com',
  LUMARO_FIREBASE_FUNCTIONS_REGION: 'europe-west1',
};

/** Builds the browser version that talks to the local backend. */
export function buildWeb(outputFolder: string, values: Record<string, string> = {}): Promise<void> {
  return bundle('web', outputFolder, { ...LOCAL_VALUES, ...values });
}
