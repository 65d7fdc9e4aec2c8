import type { SceneTag } from '@/core/SceneTag';
import type { ParametersOf } from '@/navigation/SceneProps';

/** Where the signed-in app starts at that screen, above its tabs. */
export function sceneAddress<Tag extends SceneTag>(
  scene: Tag,
  ...[parameters = {}]: ParametersOf<Tag>
) {
  return `/?scene=${scene}&parameters=${encodeURIComponent(JSON.stringify(parameters))}`;
}
