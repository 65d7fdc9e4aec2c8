import type { Lifetime } from '@/core/Lifetime';
import { observeInternetReturn } from '@/platform/internet';
import type { Stop } from '@/platform/stop.types';

/** Nobody should have to ask again just because there was no signal: what failed goes on with it. */
export class SecondTry {
  private stopWaiting: Stop | undefined;

  constructor(private readonly lifetime: Lifetime) {
    lifetime.add(() => this.forget());
  }

  /** Takes the place of what has waited before. */
  wait(tryAgain: () => void) {
    this.forget();
    if (this.lifetime.hasEnded) return;
    this.stopWaiting = observeInternetReturn(() => {
      this.forget();
      tryAgain();
    });
  }

  forget() {
    this.stopWaiting?.();
    this.stopWaiting = undefined;
  }
}
