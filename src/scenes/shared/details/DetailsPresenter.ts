import { OperationError } from '@/core/OperationError';
import { redraw } from '@/ui/kit/base/redraw';
import { DetailsView } from './DetailsView';
import { showsSame } from '../showsSame';

/**
 * Shows the rows of a page: a model for each, under a name that it keeps. Those that would look the
 * same as before aren't drawn again, so it can always present all of them.
 */
export abstract class DetailsPresenter<
  Rows extends object,
  Model extends DetailsPresenter.Model<Rows> = DetailsPresenter.Model<Rows>,
> {
  constructor(protected readonly model: Model) {}

  presentRows(rows: Rows) {
    const { shownRows = {} } = this.model.detailsView;
    const fresh = new Map<string, unknown>(Object.entries(rows));
    const unchanged = Object.entries(shownRows).filter(([name, row]) =>
      showsSame(row, fresh.get(name)),
    );
    this.change({ shownRows: Object.assign(rows, Object.fromEntries(unchanged)), hasError: false });
  }

  presentNothing() {
    this.change({ shownRows: undefined });
  }

  /** Meanwhile no rows are there. */
  presentLoading(isLoading: boolean) {
    this.change({ isLoading, hasError: false });
  }

  /** What is gone needn't be asked for again. */
  presentError(error: OperationError) {
    this.change({
      hasError: true,
      errorText: error.localizedMessage(),
      isErrorDisabled: error === OperationError.objectNotFound,
    });
  }

  private change<Field extends keyof DetailsView.Model<Rows>>(
    changes: Pick<DetailsView.Model<Rows>, Field>,
  ) {
    const { detailsView } = this.model;
    redraw(detailsView, changes);
    const { bar, shownRows, isLoading } = detailsView;
    const showTrailingButton = shownRows !== undefined && !isLoading;
    if (bar && bar.showTrailingButton !== showTrailingButton) redraw(bar, { showTrailingButton });
  }
}

export namespace DetailsPresenter {
  export class Model<Rows extends object> {
    readonly detailsView = new DetailsView.Model<Rows>();
  }
}
