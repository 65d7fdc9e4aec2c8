import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { run, viewWith } from './screen';
import { until } from './settle';
import { signIn } from './signIn';

/** The whole app, for somebody of the sample world, up to the feed. Once a file. */
export async function startSignedIn(): Promise<void> {
  await signIn();
  const device = new UserDefaultsManager();
  await device.saveOnboardingCompletion(true);
  await device.saveOnboardingPermissionsCompletion(true);
  jest.requireActual('../../../index');
  run('main');
  await until(() => viewWith('text', 'Utilizatorii cei mai activi') !== undefined);
}
