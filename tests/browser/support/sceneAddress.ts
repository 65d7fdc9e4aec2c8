import type { SceneTag } from '@/core/SceneTag';
import type { RouteParameters } from '@/navigation/RouteParameters';

/** Where the signed-in app starts at that screen, above its tabs. */
export function sceneAddress<Tag extends SceneTag>(scene: Tag, parameters: RouteParameters[Tag]) {
  return `/?scene=${scene}&parameters=${encodeURIComponent(JSON.stringify(parameters ?? {}))}`;
}
