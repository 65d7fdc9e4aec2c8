import type { ReactNode } from 'react';
import { fill } from '@/core/helpers/fill';
import type { SceneTag } from '@/core/SceneTag';
import { newBar, PushedScene } from '@/scenes/shared/PushedScene';
import type { RoutedScene } from '@/scenes/shared/RoutedScene';
import type { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import type { DetailsPresenter } from './DetailsPresenter';
import { DetailsView } from './DetailsView';

/** A pushed screen about one thing. */
export abstract class DetailsScene<
  Tag extends SceneTag,
  Rows extends object,
  Model extends DetailsPresenter.Model<Rows> = DetailsPresenter.Model<Rows>,
> extends PushedScene<Tag, Model> {
  protected abstract override readonly interactor: DetailsScene.Interactor;

  /** In groups, from top to bottom. */
  protected abstract renderRows(rows: Rows): ReactNode;

  override componentDidMount() {
    fill(this.props.model.detailsView, { bar: this.bar });
    super.componentDidMount();
  }

  protected override onPressTrailingButton() {
    this.interactor.shouldHandleMoreAction();
  }

  override renderContent() {
    return (
      <DetailsView
        model={this.props.model.detailsView}
        interactor={this.interactor}
        renderRows={(rows) => this.renderRows(rows)}
      />
    );
  }
}

/** With three dots, behind which more can be done once the page shows something. */
export function newDetailsBar(title?: string): NavigationView.Model {
  return fill(newBar(title), { trailingButtonImage: ApplicationStyle.images.moreIcon });
}

export namespace DetailsScene {
  export interface Interactor extends RoutedScene.Interactor {
    shouldFetchDetails(): void;
    shouldHandleMoreAction(): void;
  }
}
