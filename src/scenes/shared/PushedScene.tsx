import { createRef, type ReactNode } from 'react';
import { fill } from '@/core/helpers/fill';
import type { SceneTag } from '@/core/SceneTag';
import type { SceneProps } from '@/navigation/SceneProps';
import { KeyboardFrame } from '@/platform/views/KeyboardFrame';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { SceneFrame } from '@/ui/kit/navigation/SceneFrame';
import { RoutedScene } from './RoutedScene';

/** A screen that lies above others: a bar with the way back, and its content below. */
export abstract class PushedScene<Tag extends SceneTag, Model> extends RoutedScene<
  SceneProps<Tag, Model>
> {
  readonly modals = createRef<ModalHosts>();
  protected abstract readonly bar: NavigationView.Model;

  protected abstract renderContent(): ReactNode;

  /** The button at the end of the bar, where there is one. */
  protected onPressTrailingButton?(): void;

  override render() {
    return (
      <SceneFrame modals={this.modals}>
        <KeyboardFrame>
          <NavigationView
            model={this.bar}
            onPressBack={() => this.router.dismissScene()}
            onPressTrailing={() => this.onPressTrailingButton?.()}
          />
          {this.renderContent()}
        </KeyboardFrame>
      </SceneFrame>
    );
  }
}

export function newBar(title?: string): NavigationView.Model {
  return fill(new NavigationView.Model(), { title });
}
