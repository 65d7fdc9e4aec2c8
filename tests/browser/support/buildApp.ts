import path from 'node:path';
import { buildWeb } from '../../../scripts/build/web';

/** Runs once before all browser tests. `npm test` has built the app by then. */
export default async function buildApp(): Promise<void> {
  if (process.env.LUMARO_WEB_APP) return;
  const folder = path.resolve('.local/web');
  await buildWeb(folder);
  process.env.LUMARO_WEB_APP = folder;
}
