import type { PressableProps } from 'react-native';

/** By itself the space key presses buttons only; on anything else it scrolls the list. */
export const spaceKey: Pick<PressableProps, 'onKeyDown'> = {
  onKeyDown(event) {
    const { currentTarget: pressed, nativeEvent } = event;
    if (nativeEvent.key !== ' ' || !(pressed instanceof HTMLElement)) return;
    if (!['radio', 'checkbox', 'tab'].includes(pressed.getAttribute('role') ?? '')) return;
    event.preventDefault();
    if (!nativeEvent.repeat) pressed.click();
  },
};
