import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { LoadingButton } from './LoadingButton';

export class LoadingButtonCell<Type = number> extends ModelCell<
  LoadingButtonCell<Type>,
  LoadingButtonCell.Props<Type>
> {
  override render() {
    const { model, delegate, style } = this.props;
    const backgroundColor = model.backgroundColor ?? ApplicationStyle.colors.white;
    return (
      <View style={[{ backgroundColor }, style]}>
        <LoadingButton
          model={model.button}
          onPress={() => delegate?.loadingButtonCellOnPressButton(this, model.type)}
          style={styles.button}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  button: {
    height: ApplicationConstraints.constant.x44,
    marginHorizontal: ApplicationConstraints.constant.x16,
  },
});

export namespace LoadingButtonCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }
  export interface Delegate<Type = number> {
    loadingButtonCellOnPressButton(cell: LoadingButtonCell<Type>, type: Type): void;
  }
  export class Model<Type = number> {
    cellInterface?: LoadingButtonCell<Type>;

    constructor(
      public button: LoadingButton.Model,
      public type: Type,
      public backgroundColor?: string,
    ) {}
  }
}
