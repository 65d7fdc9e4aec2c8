import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { TitleDateTimePickerView } from './TitleDateTimePickerView';

export class TitleDateTimePickerViewCell<Type = number>
  extends ModelCell<TitleDateTimePickerViewCell<Type>, TitleDateTimePickerViewCell.Props<Type>>
  implements TitleDateTimePickerView.Delegate
{
  titleDateTimePickerViewOnPressDateText(): void {
    const { model, delegate } = this.props;
    delegate?.titleDateTimePickerViewCellOnPressDateText(this, model.type);
  }

  titleDateTimePickerViewOnPressTimeText(): void {
    const { model, delegate } = this.props;
    delegate?.titleDateTimePickerViewCellOnPressTimeText(this, model.type);
  }

  titleDateTimePickerViewOnChangeDate(_: TitleDateTimePickerView, date: Date): void {
    const { model, delegate } = this.props;
    delegate?.titleDateTimePickerViewCellOnChangeDate(this, date, model.type);
  }

  titleDateTimePickerViewOnChangeTime(_: TitleDateTimePickerView, date: Date): void {
    const { model, delegate } = this.props;
    delegate?.titleDateTimePickerViewCellOnChangeTime(this, date, model.type);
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
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  type Cell<Type> = TitleDateTimePickerViewCell<Type>;

  export interface Delegate<Type = number> {
    titleDateTimePickerViewCellOnPressDateText(cell: Cell<Type>, type: Type): void;
    titleDateTimePickerViewCellOnPressTimeText(cell: Cell<Type>, type: Type): void;
    titleDateTimePickerViewCellOnChangeDate(cell: Cell<Type>, date: Date, type: Type): void;
    titleDateTimePickerViewCellOnChangeTime(cell: Cell<Type>, date: Date, type: Type): void;
  }

  export class Model<Type = number> {
    cellInterface?: TitleDateTimePickerViewCell<Type>;

    constructor(
      public titleDateTimePicker: TitleDateTimePickerView.Model,
      public type: Type,
    ) {}
  }
}
