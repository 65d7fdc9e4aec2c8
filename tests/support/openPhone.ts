import type { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Server } from '../../local-backend/server';

interface Phone {
  tasks: TaskConfigurator;
  close(): Promise<unknown>;
}

/** The data layer as on one more phone, with a sign-in and a connection of its own. */
export async function openPhone({ url }: Server): Promise<Phone> {
  const loaded: Phone[] = [];
  await jest.isolateModulesAsync(async () => {
    const { deleteApp, getApps } = await import('firebase/app');
    const { extra } = await import('./expoConstants');
    const { Configuration } = await import('@/core/Configuration');
    const { TaskEnvironment } = await import('@/core/TaskEnvironment');
    const { TaskConfigurator } = await import('@/core/tasks/TaskConfigurator');
    extra.localBackend = url;
    Configuration.instance.firebaseFunctionsRegion = 'europe-west1';
    Configuration.instance.firebaseStorageBaseUrl = `${url}/files`;
    Configuration.instance.firebaseStorageBucketName = 'lumaro-local.appspot.com';
    TaskConfigurator.instance.environment = TaskEnvironment.production;
    loaded.push({
      tasks: TaskConfigurator.instance,
      close: () => Promise.all(getApps().map(deleteApp)),
    });
  });
  const [phone] = loaded;
  if (!phone) throw new Error('The data layer was not loaded.');
  return phone;
}
