import type { Lifetime } from '@/core/Lifetime';

/** So often "5 minutes ago" and the like are put right. */
export const REFRESH_PERIOD = 60_000;

/** Fires again and again. */
export class RepeatingTimer {
  private timer: ReturnType<typeof setInterval> | undefined;

  constructor(
    private readonly period: number,
    private readonly onFire: () => void,
    lifetime: Lifetime,
  ) {
    lifetime.add(() => this.stop());
  }

  start() {
    this.stop();
    this.timer = setInterval(this.onFire, this.period);
  }

  /** A whole period passes before it fires next. Stopped, it stays so. */
  restart() {
    if (this.timer !== undefined) this.start();
  }

  private stop() {
    clearInterval(this.timer);
    this.timer = undefined;
  }
}
