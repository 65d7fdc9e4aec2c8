/** Fires again and again until it is stopped. */
export class RepeatingTimer {
  private timer: ReturnType<typeof setInterval> | undefined;

  constructor(
    private readonly period: number,
    private readonly onFire: () => void,
  ) {}

  start() {
    this.stop();
    this.timer = setInterval(this.onFire, this.period);
  }

  /** A whole period passes before it fires next. Stopped, it stays so. */
  restart() {
    if (this.timer !== undefined) this.start();
  }

  stop() {
    clearInterval(this.timer);
    this.timer = undefined;
  }
}
