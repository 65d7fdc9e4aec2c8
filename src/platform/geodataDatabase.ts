import {
  deleteDatabaseAsync,
  importDatabaseFromAssetAsync,
  openDatabaseAsync,
  type SQLiteDatabase,
} from 'expo-sqlite';
import databaseFile from '../../www/Lumaro.sqlite3';
import type { GeodataDatabase, SqlRow } from './geodataDatabase.types';

/** Always works on the file shipped with this version of the app, never on an older copy. */
export async function openGeodataDatabase(name: string): Promise<GeodataDatabase> {
  // An iPhone can't overwrite it. On the first start there is nothing to delete.
  await deleteDatabaseAsync(name).catch(() => {});
  await importDatabaseFromAssetAsync(name, { assetId: databaseFile, forceOverwrite: true });
  const database = await openDatabaseAsync(name);
  await database.execAsync('PRAGMA query_only = ON');
  return geodataDatabase(database);
}

function geodataDatabase(database: SQLiteDatabase): GeodataDatabase {
  return {
    execute: async (statement, values) => [await database.getAllAsync<SqlRow>(statement, values)],
  };
}
