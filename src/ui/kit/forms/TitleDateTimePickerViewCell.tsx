import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { TitleDateTimePickerView } from './TitleDateTimePickerView';

export class TitleDateTimePickerViewCell
  extends ModelCell<TitleDateTimePickerViewCell, TitleDateTimePickerViewCell.Props>
  implements TitleDateTimePickerView.Delegate
{
  titleDateTimePickerViewOnPressDateText(): void {
    this.props.delegate?.titleDateTimePickerViewCellOnPressDateText(this);
  }

  titleDateTimePickerViewOnPressTimeText(): void {
    this.props.delegate?.titleDateTimePickerViewCellOnPressTimeText(this);
  }

  titleDateTimePickerViewOnChangeDate(_: TitleDateTimePickerView, date: Date): void {
    this.props.delegate?.titleDateTimePickerViewCellOnChangeDate(this, date);
  }

  titleDateTimePickerViewOnChangeTime(_: TitleDateTimePickerView, date: Date): void {
    this.props.delegate?.titleDateTimePickerViewCellOnChangeTime(this, date);
  }

  override render() {
    const { model, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <TitleDateTimePickerView model={model.titleDateTimePicker} delegate={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: ApplicationStyle.colors.white,
    paddingHorizontal: ApplicationConstraints.constant.x16,
  },
});

export namespace TitleDateTimePickerViewCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  type Cell = TitleDateTimePickerViewCell;

  export interface Delegate {
    titleDateTimePickerViewCellOnPressDateText(cell: Cell): void;
    titleDateTimePickerViewCellOnPressTimeText(cell: Cell): void;
    titleDateTimePickerViewCellOnChangeDate(cell: Cell, date: Date): void;
    titleDateTimePickerViewCellOnChangeTime(cell: Cell, date: Date): void;
  }

  export class Model {
    cellInterface?: TitleDateTimePickerViewCell;

    constructor(public titleDateTimePicker: TitleDateTimePickerView.Model) {}
  }
}
