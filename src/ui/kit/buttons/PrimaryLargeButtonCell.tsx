import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { PrimaryLargeButton } from './PrimaryLargeButton';

export class PrimaryLargeButtonCell<Type = number> extends ModelCell<
  PrimaryLargeButtonCell<Type>,
  PrimaryLargeButtonCell.Props<Type>
> {
  override render() {
    const { model, delegate, style } = this.props;
    return (
      <View style={style}>
        <PrimaryLargeButton
          model={model.button}
          onPress={() => delegate?.primaryLargeButtonCellOnPressButton(this, model.type)}
          style={styles.button}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  button: { marginHorizontal: ApplicationConstraints.constant.x16 },
});

export namespace PrimaryLargeButtonCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }
  export interface Delegate<Type = number> {
    primaryLargeButtonCellOnPressButton(cell: PrimaryLargeButtonCell<Type>, type: Type): void;
  }
  export class Model<Type = number> {
    cellInterface?: PrimaryLargeButtonCell<Type>;

    constructor(
      public button: PrimaryLargeButton.Model,
      public type: Type,
    ) {}
  }
}
