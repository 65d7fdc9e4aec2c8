import { OperationError } from '@/core/OperationError';
import type { SqlRow, SqlValue } from '@/platform/geodataDatabase.types';
import { SQLManager } from './SQLManager';

/**
 * What the map data that ships with the app knows: one record at least. Fails with
 * `noDataAvailable` when nothing is found, and only then.
 */
export async function askMapData<Record>(
  toRecord: (row: SqlRow) => Record,
  statement: string,
  /** They take the places of the statement's "?". */
  values: SqlValue[] = [],
): Promise<[Record, ...Record[]]> {
  const results = await SQLManager.instance.executeQuery(statement, values).catch(() => {
    // The manager has logged it.
    throw OperationError.unknownError;
  });
  const [first, ...others] = results.flat().map(toRecord);
  if (!first) throw OperationError.noDataAvailable;
  return [first, ...others];
}
