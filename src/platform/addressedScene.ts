import type { AddressedScene } from './addressedScene.types';

/** Phones know no addresses. */
export function addressedScene(): AddressedScene | null {
  return null;
}
