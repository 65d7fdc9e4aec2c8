import type { Stop } from './stop.types';

const handlers: (() => boolean)[] = [];

export function observeBackKey(handle: () => boolean): Stop {
  handlers.unshift(handle);
  return () => {
    if (handlers.includes(handle)) handlers.splice(handlers.indexOf(handle), 1);
  };
}

/** Whether anybody had something to do: who came last is asked first. */
export function pressBackKey(): boolean {
  return [...handlers].some((handle) => handle());
}

globalThis.addEventListener?.('keydown', ({ key }) => {
  if (key === 'Escape') pressBackKey();
});

export function leaveApp() {}
