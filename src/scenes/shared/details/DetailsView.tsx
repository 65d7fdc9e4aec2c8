import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ListFooter } from '@/ui/kit/lists/ListFooter';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';

/**
 * The rows of a page about one thing. They are few, and a map among them is dear to draw: so all of
 * them stay, also out of sight.
 */
export class DetailsView<Rows extends object> extends ModelView<
  DetailsView<Rows>,
  DetailsView.Props<Rows>
> {
  override render() {
    const { model, interactor, renderRows } = this.props;
    return (
      <ScrollView
        keyboardShouldPersistTaps="always"
        style={styles.page}
        contentContainerStyle={styles.rows}
      >
        {!model.isLoading && model.shownRows && renderRows(model.shownRows)}
        <ListFooter model={model} onPressError={() => interactor.shouldFetchDetails()} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ComponentsStyle.instance.flatList().backgroundColor },
  rows: {
    gap: ApplicationConstraints.constant.x16,
    paddingVertical: ApplicationConstraints.constant.x16,
  },
});

export namespace DetailsView {
  export interface Props<Rows extends object> {
    model: Model<Rows>;
    interactor: { shouldFetchDetails(): void };
    renderRows(rows: Rows): ReactNode;
  }

  export class Model<Rows extends object> {
    /** Absent until the page has found out what it shows. */
    shownRows?: Rows;
    isLoading = false;
    hasError = false;
    errorText?: string;
    isErrorDisabled = false;
    viewInterface?: DetailsView<Rows>;
  }
}
