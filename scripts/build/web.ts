import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { bundle } from './bundle';
import { compressFiles } from './compressFiles';
import { sourcesMark } from './sourcesMark';

/** The browser version finds the local backend behind its own address. */
export const LOCAL_VALUES = {
  LUMARO_ENVIRONMENT: 'development',
  LUMARO_APP_VERSION_NUMBER: '1.0.0',
  LUMARO_APP_BUILD_NUMBER: '1',
  LUMARO_CONTACT_EMAIL: 'contact@lumaro.test',
  LUMARO_TERMS_AND_CONDITIONS_URL: 'https://example.com/termeni-si-conditii',
  LUMARO_PRIVACY_POLICY_URL: 'https://example.com/politica-de-confidentialitate',
  LUMARO_FIREBASE_STORAGE_BASE_URL: '/files',
  LUMARO_FIREBASE_STORAGE_BUCKET_NAME: 'lumaro-local.appspot.com',
  LUMARO_FIREBASE_FUNCTIONS_REGION: 'europe-west1',
  // Those that ".env" may name are for phones.
  FIREBASE_PROJECT_ID: '',
  LOCAL_BACKEND_URL: '',
};

/** Builds the browser version that talks to the local backend, unless the folder has it already. */
export async function buildWeb(outputFolder: string): Promise<void> {
  // Written last: a build that was broken off is made anew.
  const markFile = path.join(outputFolder, 'sources');
  const mark = sourcesMark(LOCAL_VALUES);
  if (existsSync(markFile) && readFileSync(markFile, 'utf8') === mark) return;
  await bundle('web', outputFolder, LOCAL_VALUES);
  compressFiles(outputFolder);
  writeFileSync(markFile, mark);
}
