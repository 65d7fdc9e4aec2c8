import type { Server } from '../../local-backend/server';
import type * as DataLayer from './dataLayer';

export type Phone = ReturnType<typeof DataLayer.startDataLayer>;

/** One more phone: its data layer has a sign-in and a connection of its own. */
export function openPhone({ url }: Server): Phone {
  let dataLayer: typeof DataLayer | undefined;
  jest.isolateModules(() => {
    // Its browser side brings all of the dialogs' libraries along.
    jest.doMock('@/platform/socialSignIn', () => ({}));
    dataLayer = jest.requireActual<typeof DataLayer>('./dataLayer');
  });
  if (!dataLayer) throw new Error('The data layer was not loaded.');
  return dataLayer.startDataLayer(url);
}
