import type { ReactNode } from 'react';
import type { SceneTag } from '@/core/SceneTag';
import { PrimaryLargeErrorButton } from '@/ui/kit/buttons/PrimaryLargeErrorButton';
import { PushedScene } from '../PushedScene';
import type { FormInteractor } from './FormInteractor';
import type { FormModel } from './FormModel';
import { FormRowsView } from './FormRowsView';

/** A pushed screen on which something is entered: rows to scroll through, and Save at the foot. */
export abstract class FormScene<Tag extends SceneTag, Details extends object> extends PushedScene<
  Tag,
  FormModel<Details>
> {
  protected abstract override readonly interactor: FormInteractor<Details>;

  protected abstract renderRows(details: Details): ReactNode;

  override renderContent() {
    const { rows, saveButton } = this.props.model;
    return (
      <>
        <FormRowsView model={rows} renderRows={(details) => this.renderRows(details)} />
        <PrimaryLargeErrorButton model={saveButton} onPress={() => this.interactor.shouldSave()} />
      </>
    );
  }
}
