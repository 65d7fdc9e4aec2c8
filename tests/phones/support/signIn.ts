import { Configuration } from '@/core/Configuration';
import { signInWithEmail } from '@/platform/cloud/accounts';
import { LOCAL_VALUES } from '../../../scripts/build/web';
import { buildValues } from '../../../tools/expo/buildValues';
import { extra } from '../../support/expoConstants';

/** Signs somebody of the sample world in, in a build that talks to the local backend. */
export async function signIn(): Promise<string> {
  extra.values = buildValues(LOCAL_VALUES);
  Configuration.instance.loadValues();
  const { uid } = await signInWithEmail('ana@lumaro.test', 'parola1');
  return uid;
}
