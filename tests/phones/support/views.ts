import { nativeModules } from './nativeModules';

type Props = Record<string, unknown>;

/** A view as the system has it. */
export interface ShownView {
  name: string;
  props: Props | null;
  children: ShownView[];
  /** By which the renderer knows it again when something happens to it. */
  handle: object;
}

type Dispatch = (handle: object, event: string, details: object) => void;

/** What is drawn, and how to tell the renderer that something happened to it. */
export const shown: { roots: ShownView[]; dispatch: Dispatch } = { roots: [], dispatch() {} };

/** What the app has told its views to do. */
export const commands: { name: string; values: unknown[] }[] = [];

/** Stands for the part of React Native that draws; it only keeps what there is to draw. */
const nativeFabricUIManager = {
  createNode: (_tag: number, name: string, _root: number, props: Props, handle: object) => ({
    name,
    props,
    handle,
    children: [],
  }),
  cloneNodeWithNewChildren: (view: ShownView) => ({ ...view, children: [] }),
  cloneNodeWithNewProps: (view: ShownView, props: Props) => ({
    ...view,
    props: { ...view.props, ...props },
  }),
  cloneNodeWithNewChildrenAndProps: (view: ShownView, props: Props) => ({
    ...view,
    props: { ...view.props, ...props },
    children: [],
  }),
  createChildSet: (): ShownView[] => [],
  appendChild: ({ children }: ShownView, child: ShownView) => void children.push(child),
  appendChildToSet: (children: ShownView[], child: ShownView) => void children.push(child),
  completeRoot: (_root: number, children: ShownView[]) => {
    shown.roots = children;
  },
  registerEventHandler: (handler: Dispatch) => {
    shown.dispatch = handler;
  },
  dispatchCommand: (_view: ShownView, name: string, values: unknown[]) =>
    commands.push({ name, values }),
  sendAccessibilityEvent: (view: ShownView, event: string) =>
    commands.push({ name: event, values: [view.props?.accessibilityLabel] }),
  setIsJSResponder() {},
};
Object.assign(globalThis, { nativeFabricUIManager });
type Measured = (x: number, y: number, width: number, height: number) => void;

/** From the outermost view to this one. */
function wayTo({ handle }: ShownView, views = shown.roots): ShownView[] {
  for (const view of views) {
    if (view.handle === handle) return [view];
    const way = wayTo({ handle } as ShownView, view.children);
    if (way.length > 0) return [view, ...way];
  }
  return [];
}

const CONTAINS = 8;
const IS_CONTAINED = 16;

nativeModules.NativeDOMCxx = {
  linkRootNode: () => ({}),
  // What happens to a view is told to those around it, too.
  getParentNode: (view: ShownView) => wayTo(view).at(-2)?.handle ?? null,
  compareDocumentPosition(view: ShownView, other: ShownView) {
    if (wayTo(other).some(({ handle }) => handle === view.handle)) return IS_CONTAINED;
    return wayTo(view).some(({ handle }) => handle === other.handle) ? CONTAINS : 0;
  },
  setNativeProps() {},
  // Nothing is laid out: every view is as wide as the screen and as high as a card.
  measureLayout: (_view: object, _above: object, _onFailure: () => void, tell: Measured) =>
    tell(0, 0, 393, 400),
  measure: (_view: object, tell: Measured) => tell(0, 0, 393, 400),
};
