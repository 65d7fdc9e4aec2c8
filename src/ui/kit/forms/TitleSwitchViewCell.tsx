import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { TitleSwitchView } from './TitleSwitchView';

export class TitleSwitchViewCell<Type = number>
  extends ModelCell<TitleSwitchViewCell<Type>, TitleSwitchViewCell.Props<Type>>
  implements TitleSwitchView.Delegate
{
  titleSwitchViewOnValueChange(_: TitleSwitchView, value: boolean): void {
    const { model, delegate } = this.props;
    delegate?.titleSwitchViewCellOnValueChanged(this, value, model.type);
  }

  override render() {
    const { model, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <TitleSwitchView model={model.titleSwitch} delegate={this} />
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

export namespace TitleSwitchViewCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate<Type = number> {
    titleSwitchViewCellOnValueChanged(
      cell: TitleSwitchViewCell<Type>,
      value: boolean,
      type: Type,
    ): void;
  }

  export class Model<Type = number> {
    cellInterface?: TitleSwitchViewCell<Type>;

    constructor(
      public titleSwitch: TitleSwitchView.Model,
      public type: Type,
    ) {}
  }
}
