/*
 * Binds access rules, indexes, callables and the handlers for changes, uploads and deleted
 * accounts into one backend description for the server.
 */
import databaseIndexes from '../firestore.indexes.json';
import { accessRules } from './access/accessRules';
import type { Backend } from './backend';
import { callableCreateLike, callableDeleteLike } from './callables/likes';
import { callableCreateUser, callableDeleteUser } from './callables/users';
import { runDuties } from './duties/runDuties';
import { resizePicture } from './pictures/resizePicture';

/** What Lumaro's backend does beyond storing. */
export const lumaroBackend: Backend = {
  access: accessRules,
  indexes: databaseIndexes.indexes,
  callables: { callableCreateUser, callableDeleteUser, callableCreateLike, callableDeleteLike },
  // Being async, it turns a disk error thrown by runDuties into a rejected promise instead of a
  // direct throw.
  onChange: async (change, services) => runDuties(change, services),
  onUpload: (path, { files }) => resizePicture(path, files),
  onAccountDeleted: async (uid, { records }) => records.commit([{ delete: `users/${uid}` }]),
};
