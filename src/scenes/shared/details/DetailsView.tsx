import type { ReactNode } from 'react';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ListFooter } from '@/ui/kit/lists/ListFooter';
import type { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { RowsPage } from '@/ui/shared/rows/RowsPage';

/** The rows of a page about one thing. */
export class DetailsView<Rows extends object> extends ModelView<
  DetailsView<Rows>,
  DetailsView.Props<Rows>
> {
  override render() {
    const { model, interactor, renderRows } = this.props;
    return (
      <RowsPage>
        {!model.isLoading && model.shownRows && renderRows(model.shownRows)}
        <ListFooter model={model} onPressError={() => interactor.shouldFetchDetails()} />
      </RowsPage>
    );
  }
}

export namespace DetailsView {
  export interface Props<Rows extends object> {
    model: Model<Rows>;
    interactor: { shouldFetchDetails(): void };
    renderRows(rows: Rows): ReactNode;
  }

  export class Model<Rows extends object> {
    /** Absent until the page has found out what it shows. */
    readonly shownRows?: Rows;
    readonly isLoading: boolean = false;
    readonly hasError: boolean = false;
    readonly errorText?: string;
    readonly isErrorDisabled: boolean = false;
    /** The bar whose button at the end comes and goes with the rows. */
    readonly bar?: NavigationView.Model;
    viewInterface?: DetailsView<Rows>;
  }
}
