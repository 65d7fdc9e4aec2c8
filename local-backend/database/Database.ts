import { Journal } from './Journal';
import { allRows, applyChange, emptyTables, type RowChange } from './tables';

/** So many bytes of outdated lines are kept before the journal is written anew. */
const OUTDATED_BYTES = 32_000_000;

/** All rows: in memory, and in the folder's journal unless the folder is null. */
export class Database {
  readonly tables = emptyTables();
  private journal: Journal | null = null;
  private tidyLength = 0;

  /** The rows given are those to begin with, where the folder holds none yet. */
  constructor(
    private readonly folder: string | null,
    initial: RowChange[] = [],
  ) {
    const take = (change: RowChange) => applyChange(this.tables, change);
    const stored = folder === null ? null : Journal.read(folder, take);
    if (!stored) initial.forEach(take);
    if (folder !== null && stored?.isWhole && stored.count < 2 * this.rows().length) {
      this.journal = Journal.open(folder);
      this.tidyLength = this.journal.length;
    } else this.tidy();
  }

  /** All of the changes or, when they can't be kept, none. */
  write(changes: RowChange[]): void {
    if (changes.length === 0) return;
    this.journal?.append(changes);
    for (const change of changes) applyChange(this.tables, change);
    if (this.journal && this.journal.length > 2 * this.tidyLength + OUTDATED_BYTES) {
      this.tidyWhileRunning(this.journal);
    }
  }

  rows(): RowChange[] {
    return allRows(this.tables);
  }

  close(): void {
    this.journal?.close();
    this.journal = null;
  }

  /** The changes are kept already: a full disk must not make them look refused. */
  private tidyWhileRunning({ length }: Journal): void {
    try {
      this.tidy();
    } catch (error) {
      this.tidyLength = length;
      console.error('The journal could not be shortened:', error);
    }
  }

  /** Writes the journal anew with the present rows only. */
  private tidy(): void {
    if (this.folder === null) return;
    const outdated = this.journal;
    this.journal = Journal.create(this.folder, this.rows());
    this.tidyLength = this.journal.length;
    outdated?.close();
  }
}
