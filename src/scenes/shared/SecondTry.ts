import { observeInternetReturn } from '@/platform/internet';
import type { Stop } from '@/platform/stop.types';

/** Nobody should have to ask again just because there was no signal: what failed goes on with it. */
export class SecondTry {
  private stopWaiting: Stop | undefined;
  private isEnded = false;

  /** Takes the place of what has waited before. */
  wait(tryAgain: () => void) {
    this.forget();
    if (this.isEnded) return;
    this.stopWaiting = observeInternetReturn(() => {
      this.forget();
      tryAgain();
    });
  }

  forget() {
    this.stopWaiting?.();
    this.stopWaiting = undefined;
  }

  /** The screen has closed. */
  end() {
    this.isEnded = true;
    this.forget();
  }
}
