// The SDK leaves a 45 s watchdog behind for each closed stream; it must not keep the process alive.
const realSetTimeout = globalThis.setTimeout;
globalThis.setTimeout = (callback, delay, ...values) => {
  const timer = realSetTimeout(callback, delay, ...values);
  if (delay >= 45_000) timer.unref?.();
  return timer;
};
