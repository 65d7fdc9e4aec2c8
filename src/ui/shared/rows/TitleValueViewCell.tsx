import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TitleValueView } from './TitleValueView';

export class TitleValueViewCell<Type = number>
  extends ModelCell<TitleValueViewCell<Type>, TitleValueViewCell.Props<Type>>
  implements TitleValueView.Delegate
{
  titleValueViewOnPressContainer(): void {
    const { model, delegate } = this.props;
    delegate?.titleValueViewCellOnPressContainer?.(this, model.type);
  }

  override render() {
    const { model, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <TitleValueView model={model.titleValue} delegate={this} />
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

export namespace TitleValueViewCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate<Type = number> {
    titleValueViewCellOnPressContainer?(cell: TitleValueViewCell<Type>, type: Type): void;
  }

  export class Model<Type = number> {
    cellInterface?: TitleValueViewCell<Type>;

    constructor(
      public titleValue: TitleValueView.Model,
      public type: Type,
    ) {}

    updateWith(other: Model<Type> | undefined): void {
      if (!other) return;
      this.titleValue.updateWith(other.titleValue);
      this.type = other.type;
    }
  }
}
