import type { ComponentProps } from 'react';
import type { SceneTag } from '@/core/SceneTag';
import type { SceneProps } from '@/navigation/SceneProps';
import { RoutedScene } from '@/scenes/shared/RoutedScene';
import { OnboardingFrame } from './OnboardingFrame';
import { OnboardingPageView } from './OnboardingPageView';
import { PermissionsPresenter } from './PermissionsPresenter';

/** Says what a permission is good for, and leads on whatever the user decides. */
export abstract class PermissionsScene<Tag extends SceneTag> extends RoutedScene<
  SceneProps<Tag, PermissionsPresenter.Model>
> {
  static readonly Model = PermissionsPresenter.Model;

  readonly modals = undefined;
  protected readonly presenter = new PermissionsPresenter(this.props.model);
  protected abstract readonly page: ComponentProps<typeof OnboardingPageView>;
  protected abstract override readonly interactor: PermissionsScene.Interactor;

  override render() {
    return (
      <OnboardingFrame
        button={this.props.model.button}
        onPressButton={() => this.interactor.shouldContinue()}
      >
        <OnboardingPageView {...this.page} />
      </OnboardingFrame>
    );
  }
}

export namespace PermissionsScene {
  export interface Interactor extends RoutedScene.Interactor {
    shouldContinue(): void;
  }
}
