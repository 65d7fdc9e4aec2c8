import { Asset } from 'expo-asset';
import { Paths } from 'expo-file-system';
import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import databaseFile from '../../www/Lumaro.sqlite3';
import type { GeodataDatabase, SqlRow } from './geodataDatabase.types';

/** Reads the file that ships with this version of the app. For one more copy there may be no room. */
export async function openGeodataDatabase(): Promise<GeodataDatabase> {
  const { localUri } = await Asset.fromModule(databaseFile).downloadAsync();
  if (!localUri) throw new Error('The map data is missing.');
  const database = await openDatabaseAsync(Paths.basename(localUri), {}, Paths.dirname(localUri));
  await database.execAsync('PRAGMA query_only = ON');
  return geodataDatabase(database);
}

function geodataDatabase(database: SQLiteDatabase): GeodataDatabase {
  return {
    execute: async (statement, values) => [await database.getAllAsync<SqlRow>(statement, values)],
  };
}
