import {
  CommonActions,
  type NavigationState,
  StackActions,
  type StackActionType,
} from '@react-navigation/native';
import type { SceneTag } from '@/core/SceneTag';
import type { NavigationHandle, ParametersOf } from '../SceneProps';

/** The stack's own moves would close the top screen, and go on after the asking one has left. */
export class RouteNavigation implements NavigationHandle {
  constructor(
    private readonly stack: RouteNavigation.Stack,
    private readonly routeKey: string,
  ) {}

  push<Tag extends SceneTag>(name: Tag, ...[parameters]: ParametersOf<Tag>) {
    if (!this.isOpenAbove(name, parameters)) this.move(StackActions.push(name, parameters));
  }

  /** The second of two quick taps comes from a screen that is covered already. */
  private isOpenAbove(name: SceneTag, parameters: object | undefined): boolean {
    const top = this.stack.getState().routes.at(-1);
    if (!top || top.key === this.routeKey || top.name !== name) return false;
    return JSON.stringify(top.params) === JSON.stringify(parameters);
  }

  navigate<Tag extends SceneTag>(name: Tag, ...[params]: ParametersOf<Tag>) {
    this.move(CommonActions.navigate(name, params, { pop: true }));
  }

  goBack() {
    this.move(StackActions.pop());
  }

  popToTop() {
    const [first] = this.stack.getState().routes;
    if (first?.key !== this.routeKey) this.move(StackActions.popToTop());
  }

  isCovered(): boolean {
    return this.stack.getState().routes.at(-1)?.key !== this.routeKey;
  }

  private move(action: RouteNavigation.Move) {
    const { key: target, routes } = this.stack.getState();
    const source = this.routeKey;
    if (!routes.some(({ key }) => key === source)) return;
    this.stack.dispatch({ ...action, source, target });
  }
}

export namespace RouteNavigation {
  export type Move = CommonActions.Action | StackActionType;

  export interface Stack {
    getState(): Pick<NavigationState, 'key' | 'routes'>;
    dispatch(action: Move): void;
  }
}
