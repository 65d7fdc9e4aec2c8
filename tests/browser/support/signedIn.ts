import { deleteApp } from 'firebase/app';
import { signInWithEmailAndPassword } from 'firebase/auth';
import type { BrowserContextOptions } from 'playwright-core';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import type { Server } from '../../../local-backend/server';
import { connectClient } from '../../support/connectClient';

const { isOnboardingComplete, isOnboardingPermissionsComplete } = UserDefaultsManager.Key;

/** A phone whose user has signed in before and has seen the introduction. */
export async function signedIn(
  server: Server,
  email = 'ana@lumaro.test',
  password = 'parola1',
): Promise<BrowserContextOptions> {
  const { app, auth } = connectClient(server);
  const { user } = await signInWithEmailAndPassword(auth, email, password);
  const account = JSON.stringify({ ...user.toJSON(), appName: '[DEFAULT]' });
  await deleteApp(app);
  const localStorage = [
    { name: 'firebase:authUser:local:[DEFAULT]', value: account },
    { name: `development.${isOnboardingComplete}`, value: 'true' },
    { name: `development.${isOnboardingPermissionsComplete}`, value: 'true' },
  ];
  return { storageState: { cookies: [], origins: [{ origin: server.url, localStorage }] } };
}
