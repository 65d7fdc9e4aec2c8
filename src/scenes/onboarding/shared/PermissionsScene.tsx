import { Component } from 'react';
import type { ImageRequireSource } from 'react-native';
import type { SceneTag } from '@/core/SceneTag';
import type { SceneProps } from '@/navigation/SceneProps';
import { OnboardingFrame } from './OnboardingFrame';
import { OnboardingPageView } from './OnboardingPageView';
import { PermissionsModel } from './PermissionsModel';

/** Says what a permission is good for, and leads on whatever the user decides. */
export abstract class PermissionsScene<Tag extends SceneTag> extends Component<
  SceneProps<Tag, PermissionsModel>
> {
  static readonly Model = PermissionsModel;

  protected abstract readonly texts: { title: string; description: string };
  protected abstract readonly style: { image: ImageRequireSource };
  protected abstract readonly interactor: PermissionsScene.Interactor;

  override componentDidMount() {
    void this.interactor.shouldFetchPermissions();
  }

  override render() {
    const { title, description } = this.texts;
    return (
      <OnboardingFrame
        button={this.props.model.continueButton}
        onPressButton={() => this.interactor.shouldContinue()}
      >
        <OnboardingPageView image={this.style.image} title={title} description={description} />
      </OnboardingFrame>
    );
  }
}

export namespace PermissionsScene {
  export interface Interactor {
    shouldFetchPermissions(): void | Promise<void>;
    shouldContinue(): void;
  }
}
