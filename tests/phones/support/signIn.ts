import { Configuration } from '@/core/Configuration';
import { signInWithEmail } from '@/platform/cloud/accounts';
import { buildValues } from '../../../tools/expo/buildValues';
import { extra } from '../../support/expoConstants';

/** Signs somebody of the sample world in, in a build that knows only where the local backend is. */
export async function signIn(): Promise<string> {
  extra.values = buildValues({ LOCAL_BACKEND_URL: extra.localBackend ?? undefined });
  Configuration.instance.loadValues();
  const { uid } = await signInWithEmail('ana@lumaro.test', 'parola1');
  return uid;
}
