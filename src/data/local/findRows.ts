import { OperationError } from '@/core/OperationError';
import type { SqlRow, SqlValue } from '@/platform/geodataDatabase.types';
import { SQLManager } from './SQLManager';

/** `values` take the places of the statement's "?". Fails with `noDataAvailable` without a row. */
export async function findRows(statement: string, values: SqlValue[] = []): Promise<SqlRow[]> {
  try {
    const rows = (await SQLManager.instance.executeQuery(statement, values)).flat();
    if (rows.length === 0) throw OperationError.noDataAvailable;
    return rows;
  } catch (error) {
    throw OperationError.fromError(error);
  }
}

/** The answer to a question about a single thing. */
export function firstOf<Item>([item]: Item[]): Item {
  if (item === undefined) throw OperationError.noDataAvailable;
  return item;
}
