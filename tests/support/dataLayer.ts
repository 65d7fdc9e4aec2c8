import { deleteApp, getApps } from 'firebase/app';
import { Configuration } from '@/core/Configuration';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { extra } from './expoConstants';

/** Starts the data layer as the app does, with the backend at the address. */
export function startDataLayer(url: string) {
  extra.localBackend = url;
  Configuration.instance.firebaseFunctionsRegion = 'europe-west1';
  Configuration.instance.firebaseStorageBaseUrl = `${url}/files`;
  Configuration.instance.firebaseStorageBucketName = 'lumaro-local.appspot.com';
  TaskConfigurator.instance.environment = TaskEnvironment.production;
  return {
    tasks: TaskConfigurator.instance,
    close: () => Promise.all(getApps().map(deleteApp)),
  };
}
