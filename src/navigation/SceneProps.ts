import type { RefObject } from 'react';
import type { SceneTag } from '@/core/SceneTag';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import type { RouteParameters } from './RouteParameters';

/** What a stack gives each of its screens; a new model for every opened one. */
export interface SceneProps<Tag extends SceneTag, Model> {
  model: Model;
  navigation: NavigationHandle;
  route: SceneRoute<Tag>;
}

export interface SceneRoute<Tag extends SceneTag = SceneTag> {
  name: Tag;
  params: ParametersOf<Tag>[0];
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
  /** Whether another screen lies above it. */
  isCovered(): boolean;
}

export type ParametersOf<Tag extends SceneTag> = Tag extends keyof RouteParameters
  ? [parameters: RouteParameters[Tag]]
  : [];

/** What the main scene gives the screen of a tab. */
export interface TabProps<Model> {
  model: Model;
  navigation: NavigationHandle;
  delegate?: TabDelegate;
}

export interface TabDelegate {
  /** Those of the main scene, so that alerts and sheets lie above the tab bar, too. */
  readonly modals: RefObject<ModalHosts | null>;
  /** Tells the user that something new waits in the tab. */
  showDotTab(): void;
  /** The feed has its first page: what nobody waits for may start now. */
  feedDidLoad(): void;
}
