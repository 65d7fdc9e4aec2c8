import type { Stop } from './stop.types';

/** Callbacks that want to hear of something. */
export class Observers<Value> {
  private readonly callbacks = new Set<(value: Value) => void>();

  observe(callback: (value: Value) => void): Stop {
    // A wrapper of its own, so that one function may observe twice.
    const observer = (value: Value) => callback(value);
    this.callbacks.add(observer);
    return () => {
      this.callbacks.delete(observer);
    };
  }

  get isObserved(): boolean {
    return this.callbacks.size > 0;
  }

  notify(value: Value): void {
    for (const callback of [...this.callbacks]) callback(value);
  }
}
