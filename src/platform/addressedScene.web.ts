import type { AddressedScene } from './addressedScene.types';

/** For developers: "/?scene=CommentsScene&parameters={…}", also after a reload. */
export function addressedScene(): AddressedScene | null {
  const address = new URLSearchParams(location.search);
  const name = address.get('scene');
  if (name === null) return null;
  return { name, parameters: address.get('parameters') ?? '{}' };
}
