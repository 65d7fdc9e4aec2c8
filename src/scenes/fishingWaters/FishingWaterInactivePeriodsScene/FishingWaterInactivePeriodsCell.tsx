/*
 * Draws one closed period as a row: the dates and the word for closed on the first line, the
 * reason below. The presenter fills the model with finished texts, so the cell formats nothing.
 * Colours and fonts come from the style class, while the layout stands below the component.
 */
import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { FishingWaterInactivePeriodsStyle } from './FishingWaterInactivePeriodsStyle';

const { constant } = ApplicationConstraints;
const style = FishingWaterInactivePeriodsStyle.instance.cell;

/** From when to when the water is closed, and why. */
export class FishingWaterInactivePeriodsCell extends ModelCell<
  FishingWaterInactivePeriodsCell,
  FishingWaterInactivePeriodsCell.Props
> {
  /**
   * The row is marked accessible, so a screen reader takes its three texts as one element. The
   * title's flex of 1 takes up the free width and pushes the closed label to the end of the line.
   */
  override render() {
    const { title, description } = this.props.model;
    return (
      <View accessible style={[styles.row, { backgroundColor: style.backgroundColor }]}>
        <View style={styles.period}>
          <TextView style={[styles.title, style.titleStyle]}>{title}</TextView>
          <TextView style={style.closedTextStyle}>
            {ApplicationLocalization.instance.closedTitle}
          </TextView>
        </View>
        <TextView style={style.descriptionStyle}>{description}</TextView>
      </View>
    );
  }
}

/**
 * Render may use this although it is declared further down, because the module has finished
 * loading before a cell is rendered.
 */
const styles = StyleSheet.create({
  row: {
    gap: constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  period: { flexDirection: 'row', gap: constant.x8 },
  title: { flex: 1 },
});

export namespace FishingWaterInactivePeriodsCell {
  export interface Props {
    model: Model;
  }

  // A class and not an interface, as the presenter creates it with new and then fills it.
  export class Model extends CellModel<FishingWaterInactivePeriodsCell> {
    readonly title?: string;
    readonly description?: string;
  }
}
