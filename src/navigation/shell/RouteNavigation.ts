import {
  CommonActions,
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { SceneTag } from '@/core/SceneTag';
import type { NavigationHandle, ParametersOf } from '../SceneProps';

/** The stack's own moves would close the top screen, and go on after the asking one has left. */
export class RouteNavigation implements NavigationHandle {
  constructor(
    private readonly navigation: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>,
    private readonly routeKey: string,
  ) {}

  push<Tag extends SceneTag>(name: Tag, ...[parameters]: ParametersOf<Tag>) {
    this.move(StackActions.push(name, parameters));
  }

  navigate<Tag extends SceneTag>(name: Tag, ...[params]: ParametersOf<Tag>) {
    this.move(CommonActions.navigate({ name, params, pop: true }));
  }

  goBack() {
    this.move(StackActions.pop());
  }

  popToTop() {
    this.move(StackActions.popToTop());
  }

  private move(action: NavigationAction) {
    const { key: target, routes } = this.navigation.getState();
    const source = this.routeKey;
    if (!routes.some(({ key }) => key === source)) return;
    this.navigation.dispatch({ ...action, source, target });
  }
}
