import { deleteApp } from 'firebase/app';
import { signInWithEmailAndPassword } from 'firebase/auth';
import type { BrowserContextOptions } from 'playwright-core';
import type { Server } from '../../../local-backend/server';
import { connectClient } from '../../support/connectClient';

/** The preferences that stay on the phone. */
const INTRODUCTION = 'development.lumaro.user.defaults.is.onboarding';

interface StoredText {
  name: string;
  value: string;
}

/** A phone whose user has seen the introduction, but is not signed in. */
export function introduced(server: Server, more: StoredText[] = []): BrowserContextOptions {
  const localStorage = [
    { name: `${INTRODUCTION}.complete`, value: 'true' },
    { name: `${INTRODUCTION}.permissions.complete`, value: 'true' },
    ...more,
  ];
  return { storageState: { cookies: [], origins: [{ origin: server.url, localStorage }] } };
}

/** A phone whose user has signed in before. */
export async function signedIn(
  server: Server,
  email = 'ana@lumaro.test',
  password = 'parola1',
): Promise<BrowserContextOptions> {
  const { app, auth } = connectClient(server);
  const { user } = await signInWithEmailAndPassword(auth, email, password);
  const value = JSON.stringify({ ...user.toJSON(), appName: '[DEFAULT]' });
  await deleteApp(app);
  return introduced(server, [{ name: 'firebase:authUser:local:[DEFAULT]', value }]);
}
