export type SqlValue = string | number | null;

/** Column names with their values. */
export type SqlRow = Record<string, SqlValue>;

export interface GeodataDatabase {
  /** The rows of each result set. `values` take the places of the statement's "?". */
  execute(statement: string, values: SqlValue[]): Promise<SqlRow[][]>;
}
