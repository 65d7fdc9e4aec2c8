import type { Stop } from '@/platform/stop.types';
import { CrashManager } from './CrashManager';
import { toError } from './helpers/toError';

type Listener<Payload extends unknown[]> = (...payload: Payload) => void;

/** The listeners of one event. Nothing is kept: who observes later misses what was sent. */
export class EventChannel<Payload extends unknown[]> {
  private listeners: readonly Listener<Payload>[] = [];

  constructor(private readonly name: string) {}

  readonly send = (...payload: Payload) => {
    for (const listener of this.listeners) {
      try {
        listener(...payload);
      } catch (error) {
        // The other listeners hear the event all the same.
        console.error(error);
        new CrashManager().logError(toError(error), this.name, 'EventManager');
      }
    }
  };

  readonly observe = (listener: Listener<Payload>): Stop => {
    // A wrapper of its own, so that one function may observe twice.
    const observer: Listener<Payload> = (...payload) => listener(...payload);
    this.listeners = [...this.listeners, observer];
    return () => {
      this.listeners = this.listeners.filter((one) => one !== observer);
    };
  };
}
