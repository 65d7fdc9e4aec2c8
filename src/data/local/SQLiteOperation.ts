import { OperationError } from '@/core/OperationError';
import type { SqlRow, SqlValue } from '@/platform/geodataDatabase.types';
import { SQLManager } from './SQLManager';

/** One question to the map data that ships with the app. */
export abstract class SQLiteOperation<Request, Response> {
  constructor(protected readonly model: Request) {}

  protected abstract query(): SQLiteOperation.Query;

  /** Called with one row at least. */
  protected abstract parse(rows: SQLiteOperation.Rows): Response;

  /** Fails with `noDataAvailable` when nothing is found. */
  async fetch(): Promise<Response> {
    try {
      const { statement, values } = this.query();
      const resultSets = await SQLManager.instance.executeQuery(statement, values);
      const [first, ...others] = resultSets.flat();
      if (!first) throw OperationError.noDataAvailable;
      return this.parse([first, ...others]);
    } catch (error) {
      throw OperationError.fromError(error);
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
