import { Platform, TextInput } from 'react-native';
import { FormScroll } from '@/platform/views/FormScroll';

// React Native's views ask for it when they are loaded, which is when they are first named.
Object.assign(globalThis, { nativeFabricUIManager: { registerEventHandler() {} } });

const VIEW = { top: 100, height: 300 };

const measured =
  ({ top, height }: { top: number; height: number }) =>
  (answer: (x: number, y: number, width: number, height: number) => void) =>
    answer(0, top, 390, height);

/** What the scroll view is told when the keyboard has taken the room below `VIEW`. */
function scrolledTo(field: { top: number; height: number }, touchedAt: number) {
  const state = { currentlyFocusedInput: () => ({ measureInWindow: measured(field) }) };
  Object.defineProperty(TextInput, 'State', { configurable: true, value: state });
  const scrollTo = jest.fn();
  const { props } = new FormScroll({}).render();
  props.ref({ scrollTo, getNativeScrollRef: () => ({ measureInWindow: measured(VIEW) }) });
  props.onScroll?.({ nativeEvent: { contentOffset: { x: 0, y: 50 } } });
  props.onTouchStart?.({ nativeEvent: { pageY: touchedAt } });
  props.onLayout?.();
  return scrollTo.mock.calls.map(([{ y }]) => y);
}

test.each([
  ['a field in view', { top: 200, height: 50 }, 220, []],
  ['a field behind the keyboard', { top: 420, height: 50 }, 440, [120]],
  ['the touched line of a long text', { top: 150, height: 600 }, 500, [182]],
  ['a visible line of a long text', { top: 150, height: 600 }, 200, []],
])('%s stays above the keyboard', (_, field, touchedAt, expected) => {
  // Android's own scroll view sees to it.
  expect(scrolledTo(field, touchedAt)).toEqual(Platform.OS === 'ios' ? expected : []);
});
