import { randomUUID } from 'node:crypto';
import { setImmediate as nextTurn } from 'node:timers/promises';
import type { Database } from './Database';
import { DiskError } from './DiskError';
import type { RowChange } from './tables';
import type { BackendEvent } from './BackendEvent';

/**
 * What the backend reacts to, one event after the other, each after the request that caused it was
 * answered. An event is kept until it is done: one that a crash interrupts is repeated.
 */
export class EventQueue {
  private working: Promise<void> | null = null;
  private isStopped = false;

  constructor(
    private readonly database: Database,
    /** Null where nobody reacts: events are not even kept then. */
    private readonly react: ((id: string, event: BackendEvent) => Promise<void>) | null,
  ) {}

  /** The rows to write together with what happened; the work then begins by itself. */
  rowsFor(events: BackendEvent[]): RowChange[] {
    if (!this.react || events.length === 0) return [];
    this.start();
    return events.map((event) => ['events', randomUUID(), event]);
  }

  /** Goes on with the events that the database holds. */
  start(): void {
    if (!this.isStopped) this.working ??= this.work();
  }

  /** Resolves when everything is done, also what the reactions themselves caused. */
  async settle(): Promise<void> {
    while (this.working) await this.working;
  }

  async stop(): Promise<void> {
    this.isStopped = true;
    await this.settle();
  }

  private async work(): Promise<void> {
    try {
      for (;;) {
        await nextTurn();
        const [next] = this.database.tables.events;
        if (!next || this.isStopped) return;
        const [id, event] = next;
        try {
          await this.react?.(id, event);
        } catch (error) {
          if (error instanceof DiskError) throw error;
          console.error('The backend failed to react to', event, error);
        }
        this.database.write([['events', id, null]]);
      }
    } catch (error) {
      // The event stays, and is repeated after the next change.
      console.error('The backend pauses its own work:', error);
    } finally {
      this.working = null;
    }
  }
}
