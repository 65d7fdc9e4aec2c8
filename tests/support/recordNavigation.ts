import type { NavigationHandle } from '@/navigation/SceneProps';

/** A stack that only writes down what is opened: the name with its parameters, if any. */
export function recordNavigation() {
  const opened: unknown[][] = [];
  const open = (...screen: unknown[]) => void opened.push(screen);
  const navigation: NavigationHandle = {
    push: open,
    navigate: open,
    goBack() {},
    popToTop() {},
    isCovered: () => opened.length > 0,
  };
  return { navigation, opened };
}
