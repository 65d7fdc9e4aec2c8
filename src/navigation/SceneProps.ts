import type { SceneTag } from '@/core/SceneTag';
import type { RouteParameters } from './RouteParameters';

/** What a stack gives each of its screens; a new model for every opened one. */
export interface SceneProps<Tag extends SceneTag, Model> {
  model: Model;
  navigation: NavigationHandle;
  route: SceneRoute<Tag>;
}

export interface SceneRoute<Tag extends SceneTag = SceneTag> {
  name: Tag;
  params: RouteParameters[Tag];
}

/** The moves from one screen. They do nothing once it has left the stack. */
export interface NavigationHandle {
  /** Opens one more screen of that name. */
  push<Tag extends SceneTag>(name: Tag, ...parameters: ParametersOf<Tag>): void;
  /** Goes to the screen of that name, or opens it. */
  navigate<Tag extends SceneTag>(name: Tag, ...parameters: ParametersOf<Tag>): void;
  /** Closes the screen itself, whatever lies above it. */
  goBack(): void;
  /** Closes all but the first screen. */
  popToTop(): void;
}

export type ParametersOf<Tag extends SceneTag> = RouteParameters[Tag] extends undefined
  ? []
  : [parameters: RouteParameters[Tag]];
