import type { ReactElement } from 'react';
import { AppRegistry, type RootTag } from 'react-native';
import { operatingSystem } from '@/platform/operatingSystem';
import { emitter, nativeModules } from './nativeModules';
import { settle } from './settle';
import { shown, type ShownView } from './views';

export { commands } from './views';

const ROOT = 1 as unknown as RootTag;

// Views don't move here; an animation is over once what it moves is drawn.
const end = (_id: number, _view: number, _steps: object, onEnd: (result: object) => void) =>
  void setTimeout(() => onEnd({ finished: true }));
const animations = new Proxy(emitter, {
  get(_, name) {
    // Without it Android, too, is told each step by itself.
    if (name === 'queueAndExecuteBatchedOperations') return undefined;
    return name === 'startAnimatingNode' ? end : () => {};
  },
});
nativeModules.NativeAnimatedModule = animations;
nativeModules.NativeAnimatedTurboModule = animations;

export async function draw(element: ReactElement): Promise<void> {
  AppRegistry.registerComponent('screen', () => () => element);
  run('screen');
  await settle();
}

/** As the system does once the app's code has registered what there is to draw. */
export function run(component: string) {
  AppRegistry.runApplication(component, { rootTag: ROOT, initialProps: {} });
}

// What is still changing must not be drawn after the last test.
afterAll(() => draw(<></>));

/** The first view with this property, and with this value where one is given. */
export function viewWith(property: string, value?: unknown): ShownView | undefined {
  return all().find(
    ({ props }) => props && property in props && (value === undefined || props[property] === value),
  );
}

/** Of the system's own kinds of views. */
export const viewsNamed = (name: RegExp) => all().filter((view) => name.test(view.name));

const all = (views = shown.roots): ShownView[] =>
  views.flatMap((view) => [view, ...all(view.children)]);

/**
 * What a screen reader can't tell or reach: without a name, called like the one before, or inside
 * another that is read as one, and groups whose words are lost.
 */
export function unclearViews() {
  const views = readViews(shown.roots);
  return (
    views
      .filter((view, index) => {
        const name = spokenName(view);
        const before = views[index - 1];
        const isTwin = before !== undefined && name === spokenName(before);
        return !name || isTwin || readViews(view.children).length > 0;
      })
      .concat(all(viewsNamed(/ScrollView$/)).filter(isSaidInPlaceOfWords))
      // The handle leads to the whole app, too much to be printed.
      .map(({ name, props }) => ({ name, props }))
  );
}

/** Whatever is read as one, in the order of a screen reader. Texts inside are its name. */
const readViews = (views: ShownView[]): ShownView[] =>
  views.flatMap((view) => {
    if (isHidden(view)) return [];
    const { accessible, accessibilityRole } = view.props ?? {};
    const isRead = accessible === true || accessibilityRole === 'switch';
    return isRead && !view.name.endsWith('Text') ? [view] : readViews(view.children);
  });

/** In what scrolls, Android says a group's name, unless it is a list's, and no word in the group. */
const isSaidInPlaceOfWords = ({ props, children }: ShownView) =>
  operatingSystem === 'android' &&
  Boolean(props?.accessibilityLabel) &&
  props?.accessible !== true &&
  props?.accessibilityRole !== 'list' &&
  props?.importantForAccessibility !== 'no' &&
  hasWords(children);

const hasWords = (views: ShownView[]): boolean =>
  views.some((view) => {
    if (isHidden(view) || view.props?.accessible === true) return false;
    return view.name === 'RCTText' || hasWords(view.children);
  });

/** Each system has its own way to say so. */
const isHidden = ({ props }: ShownView) =>
  props?.accessibilityElementsHidden === true ||
  props?.importantForAccessibility === 'no-hide-descendants';

function spokenName({ props, children }: ShownView): string {
  const label = props?.accessibilityLabel ?? all(children).map((view) => view.props?.text ?? '');
  const value = props?.accessibilityValue;
  const text = value && typeof value === 'object' && 'text' in value ? value.text : undefined;
  return [label, text].flat().filter(Boolean).join(', ');
}

/** What a screen reader says of the buttons and of all else that is read as one. */
export const spokenNames = () => readViews(shown.roots).map(spokenName);

/** Something happens to the view. */
export async function tell({ handle }: ShownView, event: string, details: object = {}) {
  shown.dispatch(handle, event, details);
  await settle();
}

let time = 0;

/** Fingers that are on the view from now on, each where it is; the others have left it. */
export function touch({ handle }: ShownView, ...points: [x: number, y: number][]) {
  time += 50;
  const timestamp = time;
  const at = (index: number, [x, y]: [number, number]) => ({
    identifier: index,
    locationX: x,
    locationY: y,
    pageX: x,
    pageY: y,
    timestamp,
    target: handle,
  });
  const touches = points.map((point, index) => at(index, point));
  const tell = (event: string, changedTouches: object[]) =>
    shown.dispatch(handle, event, { ...changedTouches[0], touches, changedTouches });
  const left = fingers.slice(touches.length);
  const stayed = touches.slice(0, fingers.length);
  const came = touches.slice(fingers.length);
  fingers = touches;
  if (left.length > 0) tell('topTouchEnd', left);
  if (stayed.length > 0) tell('topTouchMove', stayed);
  if (came.length > 0) tell('topTouchStart', came);
}

let fingers: object[] = [];
