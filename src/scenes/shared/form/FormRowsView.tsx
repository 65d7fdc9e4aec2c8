import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { covered } from '@/platform/views/covered';
import { FormScroll } from '@/platform/views/FormScroll';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { constant } = ApplicationConstraints;
const { colors } = ApplicationStyle;

/** The rows of a form, once its details are known. */
export class FormRowsView<Details extends object> extends ModelView<
  FormRowsView<Details>,
  FormRowsView.Props<Details>
> {
  override render() {
    const { model, renderRows } = this.props;
    return (
      <View style={styles.background}>
        {model.isLoading && (
          <ActivityIndicator color={colors.primaryDarker} style={styles.indicator} />
        )}
        {model.details && (
          <FormScroll keyboardDismissMode="interactive" contentContainerStyle={styles.rows}>
            <View
              {...covered(model.isSaving)}
              pointerEvents={model.isSaving ? 'none' : 'auto'}
              accessibilityRole="list"
              accessibilityLabel={ApplicationLocalization.instance.listAccessibilityLabel}
              style={styles.groups}
            >
              {renderRows(model.details)}
            </View>
          </FormScroll>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  background: { flex: 1, backgroundColor: colors.grayLightest },
  indicator: { margin: constant.x8 },
  rows: { paddingVertical: constant.x16 },
  groups: { gap: constant.x16 },
});

export namespace FormRowsView {
  export interface Props<Details extends object> {
    model: Model<Details>;
    /** Drawn anew at every change: rows that show the same as before stay as they are. */
    renderRows(details: Details): ReactNode;
  }

  export class Model<Details extends object> {
    readonly details?: Details;
    readonly isLoading: boolean = false;
    /** Then the rows can be scrolled, and nothing else: what was changed now would be lost. */
    readonly isSaving: boolean = false;
    viewInterface?: FormRowsView<Details>;
  }
}
