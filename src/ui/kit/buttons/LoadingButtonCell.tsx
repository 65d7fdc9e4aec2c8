import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { LoadingButton } from './LoadingButton';

export class LoadingButtonCell extends ModelCell<LoadingButtonCell, LoadingButtonCell.Props> {
  override render() {
    const { model, delegate, style } = this.props;
    const backgroundColor = model.backgroundColor ?? ApplicationStyle.colors.white;
    return (
      <View style={[{ backgroundColor }, style]}>
        <LoadingButton
          model={model.button}
          onPress={() => delegate?.loadingButtonCellOnPressButton(this)}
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
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }
  export interface Delegate {
    loadingButtonCellOnPressButton(cell: LoadingButtonCell): void;
  }
  export class Model {
    cellInterface?: LoadingButtonCell;

    constructor(
      public button: LoadingButton.Model,
      public backgroundColor?: string,
    ) {}
  }
}
