import { type Component, createElement, type ReactElement } from 'react';
import type { SceneTag } from '@/core/SceneTag';
import type { NavigationHandle, SceneProps, SceneRoute } from '../SceneProps';

/** One screen of a stack. */
export interface Scene {
  name: SceneTag;
  /** Whether the user can swipe it away. */
  gestureEnabled: boolean;
  /** Absent: it slides over the one below. */
  presentation?: 'fullScreenModal';
  /** A finger moves it sideways, so that only a swipe from the edge takes the screen away. */
  hasMap?: boolean;
  /** A new screen with a model of its own. */
  open(navigation: NavigationHandle, route: OpenedRoute): ReactElement | null;
}

/** A route as the navigation library knows it. */
export interface OpenedRoute {
  name: string;
  params?: object;
}

type Options = Partial<Pick<Scene, 'gestureEnabled' | 'presentation' | 'hasMap'>>;

interface SceneClass<Tag extends SceneTag, Model> {
  readonly TAG: Tag;
  readonly Model: new () => Model;
  new (props: SceneProps<Tag, Model>): Component<SceneProps<Tag, Model>>;
}

export function scene<Tag extends SceneTag, Model>(
  Screen: SceneClass<Tag, Model>,
  options?: Options,
): Scene {
  return {
    name: Screen.TAG,
    gestureEnabled: true,
    ...options,
    open: (navigation, route) =>
      isRouteOf(Screen.TAG, route)
        ? createElement(Screen, { model: new Screen.Model(), navigation, route })
        : null,
  };
}

/** Whoever opens a screen by its name gives it the parameters that belong to the name. */
function isRouteOf<Tag extends SceneTag>(
  name: Tag,
  route: OpenedRoute,
): route is OpenedRoute & SceneRoute<Tag> {
  return route.name === name;
}
