import { OperationError } from '@/core/OperationError';
import type { SqlRow, SqlValue } from '@/platform/geodataDatabase.types';
import { SQLManager } from './SQLManager';

/** One question to the map data that ships with the app. */
export abstract class SQLiteOperation<Request, Response> {
  constructor(protected readonly model: Request) {}

  protected abstract query(): SQLiteOperation.Query;

  /** Called with one row at least. */
  protected abstract parse(rows: SQLiteOperation.Rows): Response;

  /** Fails with `noDataAvailable` when nothing is found, and only then. */
  async fetch(): Promise<Response> {
    const [first, ...others] = await this.rows();
    if (!first) throw OperationError.noDataAvailable;
    return this.parse([first, ...others]);
  }

  private async rows(): Promise<SqlRow[]> {
    const { statement, values } = this.query();
    try {
      return (await SQLManager.instance.executeQuery(statement, values)).flat();
    } catch {
      // The manager has logged it.
      throw OperationError.unknownError;
    }
  }
}

export namespace SQLiteOperation {
  export type Rows = [SqlRow, ...SqlRow[]];

  export interface Query {
    statement: string;
    /** They take the places of the statement's "?". */
    values: SqlValue[];
  }
}
