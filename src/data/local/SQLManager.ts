import { TaskEnvironment } from '@/core/TaskEnvironment';
import { openGeodataDatabase } from '@/platform/geodataDatabase';
import type { GeodataDatabase, SqlRow, SqlValue } from '@/platform/geodataDatabase.types';

/** The map data that ships with the app: outlines of waters and counties, only ever read. */
export class SQLManager {
  static readonly instance = new SQLManager();

  private environment?: TaskEnvironment;
  private database?: GeodataDatabase;

  initialize(environment: TaskEnvironment) {
    this.environment = environment;
  }

  async setupDatabase(): Promise<void> {
    if (this.isInvalidEnvironment()) return;
    try {
      this.database = await openGeodataDatabase();
    } catch (error) {
      console.error(`SQLManager setupDatabase error: ${error}`);
      throw error;
    }
  }

  async executeQuery(statement: string, values: SqlValue[]): Promise<SqlRow[][]> {
    if (this.isInvalidEnvironment()) return [];
    try {
      if (!this.database) await this.setupDatabase();
      if (!this.database) throw new Error('The map data is not open.');
      return await this.database.execute(statement, values);
    } catch (error) {
      console.error(`SQLManager executeQuery error: ${error}`);
      throw error;
    }
  }

  isInvalidEnvironment(): boolean {
    return this.environment === undefined || this.environment === TaskEnvironment.memory;
  }
}
