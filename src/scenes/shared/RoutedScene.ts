import { Component, type RefObject } from 'react';
import type { NavigationHandle } from '@/navigation/SceneProps';
import { SceneRouter } from '@/navigation/SceneRouter';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';

/** Any screen with ways out of it. What its interactor starts ends when it closes. */
export abstract class RoutedScene<
  Props extends { navigation: NavigationHandle },
> extends Component<Props> {
  abstract readonly modals: RefObject<ModalHosts | null> | undefined;
  protected readonly router: SceneRouter = new SceneRouter(this);
  protected abstract readonly interactor: RoutedScene.Interactor;

  override componentDidMount() {
    this.interactor.shouldSetupScene();
  }

  override componentWillUnmount() {
    this.router.lifetime.end();
  }
}

export namespace RoutedScene {
  export interface Interactor {
    shouldSetupScene(): void;
  }
}
