import type { Backend } from '../../local-backend/backend';

/** Allows everything and does nothing by itself: for tests to change one thing at a time. */
export const freeBackend: Backend = {
  access: {
    mayRead: () => true,
    mayQuery: () => true,
    mayWrite: () => true,
    mayUpload: () => true,
  },
  callables: {},
  onChange: async () => {},
  onUpload: async () => {},
};
