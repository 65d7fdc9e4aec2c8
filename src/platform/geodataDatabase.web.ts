import initSqlJs, { type Database } from 'sql.js';
import engineFile from 'sql.js/dist/sql-wasm.wasm';
import databaseFile from '../../www/Lumaro.sqlite3';
import type { GeodataDatabase, SqlRow } from './geodataDatabase.types';

let opened: Promise<GeodataDatabase> | null = null;

/** The whole file lies in memory, once. What was lost on a weak line is asked for again. */
export function openGeodataDatabase(): Promise<GeodataDatabase> {
  opened ??= open().catch((error: unknown) => {
    opened = null;
    throw error;
  });
  return opened;
}

async function open(): Promise<GeodataDatabase> {
  const [wasmBinary, file] = await Promise.all([read(engineFile), read(databaseFile)]);
  const engine = await initSqlJs({ wasmBinary });
  const database = new engine.Database(new Uint8Array(file));
  return { execute: async (statement, values) => [rowsOf(database, statement, values)] };
}

function rowsOf(
  database: Database,
  text: string,
  values: Parameters<GeodataDatabase['execute']>[1],
): SqlRow[] {
  const statement = database.prepare(text, values);
  const rows: SqlRow[] = [];
  // The map data has no binary columns.
  while (statement.step()) rows.push(statement.getAsObject() as SqlRow);
  statement.free();
  return rows;
}

/** In the browser, a file that ships with the app is its address. */
async function read(asset: number): Promise<ArrayBuffer> {
  const response = await fetch(String(asset));
  if (!response.ok) throw new Error(`The map data was answered with ${response.status}.`);
  return response.arrayBuffer();
}
