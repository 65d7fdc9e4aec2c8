import { readFileSync } from 'node:fs';
import initSqlJs, { type Database, type SqlValue, type Statement } from 'sql.js';
import { emitter, nativeModules } from './nativeModules';

const engine = initSqlJs();

/** Whichever database is opened holds the map data: the app has no other. */
class NativeDatabase {
  content?: Database;

  async initAsync() {
    const { Database } = await engine;
    this.content = new Database(readFileSync('www/Lumaro.sqlite3'));
  }

  async execAsync(text: string) {
    this.content?.run(text);
  }

  async prepareAsync(statement: NativeStatement, text: string) {
    statement.prepared = this.content?.prepare(text);
  }
}

class NativeStatement {
  prepared?: Statement;

  /** The first row comes with the answer, all others are asked for. */
  async runAsync(_database: NativeDatabase, values: Record<string, SqlValue>) {
    this.prepared?.bind(Object.values(values));
    return { lastInsertRowId: 0, changes: 0, firstRowValues: this.nextRow() ?? [] };
  }

  async getAllAsync() {
    const rows: SqlValue[][] = [];
    for (let row = this.nextRow(); row; row = this.nextRow()) rows.push(row);
    return rows;
  }

  async getColumnNamesAsync() {
    return this.prepared?.getColumnNames();
  }

  async finalizeAsync() {
    this.prepared?.free();
  }

  private nextRow(): SqlValue[] | undefined {
    return this.prepared?.step() ? this.prepared.get() : undefined;
  }
}

nativeModules.ExpoSQLite = {
  ...emitter,
  NativeDatabase,
  NativeStatement,
  NativeSession: class {},
  defaultDatabaseDirectory: '/databases',
  ensureDatabasePathExistsAsync: async () => {},
};
