import type { Stop } from '@/platform/stop.types';

/** Of a screen, most often. Whatever is started for it is added here, and ends with it. */
export class Lifetime {
  hasEnded = false;
  private readonly stops: Stop[] = [];

  /** What is started too late ends at once. */
  add(stop: Stop) {
    if (this.hasEnded) stop();
    else this.stops.push(stop);
  }

  end() {
    this.hasEnded = true;
    for (const stop of this.stops.splice(0)) stop();
  }
}
