import {
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { pressBackKey } from './backKey.web';
import type { Stop } from './stop.types';

/**
 * Gives the browser an entry for each screen above the first, so that its back button does what the
 * back key of a phone does.
 */
export function followStack(stack: NavigationContainerRef<ParamListBase>): Stop {
  const depth = () => stack.getRootState()?.index ?? 0;
  const entry = (): number => history.state?.depth ?? 0;
  let isTravelling = false;

  const travel = (steps: number) => {
    isTravelling = true;
    history.go(steps);
  };
  const follow = () => {
    if (isTravelling) return;
    if (depth() < entry()) travel(depth() - entry());
    while (entry() < depth()) history.pushState({ depth: entry() + 1 }, '');
  };
  const onArrive = () => {
    const steps = depth() - entry();
    if (isTravelling || steps === 0) {
      isTravelling = false;
      // The stack may have changed on the way.
      follow();
    } else if (steps < 0 || pressBackKey()) {
      travel(steps);
    } else {
      stack.dispatch(StackActions.pop(steps));
    }
  };

  follow();
  const stopState = stack.addListener('state', follow);
  addEventListener('popstate', onArrive);
  return () => {
    stopState();
    removeEventListener('popstate', onArrive);
  };
}
