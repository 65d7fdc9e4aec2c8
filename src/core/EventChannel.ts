import { Observers } from '@/platform/observers';
import type { Stop } from '@/platform/stop.types';
import { CrashManager } from './CrashManager';
import { toError } from './helpers/toError';

type Listener<Payload extends unknown[]> = (...payload: Payload) => void;

/** The listeners of one event. Nothing is kept: who observes later misses what was sent. */
export class EventChannel<Payload extends unknown[]> {
  private readonly listeners = new Observers<Payload>();

  constructor(private readonly name: string) {}

  readonly send = (...payload: Payload) => this.listeners.notify(payload);

  readonly observe = (listener: Listener<Payload>): Stop =>
    this.listeners.observe((payload) => {
      try {
        listener(...payload);
      } catch (error) {
        // The other listeners hear the event all the same.
        console.error(error);
        new CrashManager().logError(toError(error), this.name, 'EventManager');
      }
    });
}
