import { Component } from 'react';
import type { TabProps } from '@/navigation/SceneProps';
import type { PushedScene } from './PushedScene';

/** The screen of a tab. It lives as long as the main scene, whose alerts and sheets it shows. */
export abstract class TabScene<Model> extends Component<TabProps<Model>> {
  readonly modals = this.props.delegate?.modals;
  protected abstract readonly interactor: PushedScene.Interactor;

  override componentDidMount() {
    this.interactor.shouldSetupScene();
  }

  override componentWillUnmount() {
    this.interactor.shouldEndScene();
  }
}
