import { observeAppInView } from './appInView';
import { observeInternetReturn } from './internet';
import type { Stop } from './stop.types';

/** Of what was perhaps only out of reach: the screen may stay for hours. */
export class LaterLoad {
  private readonly stops: Stop[] = [];

  constructor(private readonly load: () => void) {}

  wait() {
    if (this.stops.length > 0) return;
    this.stops.push(
      observeInternetReturn(this.start),
      observeAppInView((isInView) => isInView && this.start()),
    );
  }

  forget() {
    for (const stop of this.stops.splice(0)) stop();
  }

  private readonly start = () => {
    this.forget();
    this.load();
  };
}
