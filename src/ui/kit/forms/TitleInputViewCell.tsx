import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { TitleInputView } from './TitleInputView';

export class TitleInputViewCell<Type = number> extends ModelCell<
  TitleInputViewCell<Type>,
  TitleInputViewCell.Props<Type>
> {
  override render() {
    const { model, delegate, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <TitleInputView
          model={model.titleInput}
          titleInputViewOnChangeText={(text) =>
            delegate?.titleInputViewCellOnChangeText?.(this, text, model.type)
          }
          titleInputViewOnSubmitEditing={() =>
            delegate?.titleInputViewCellOnSubmitEditing?.(this, model.type)
          }
        />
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

export namespace TitleInputViewCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate<Type = number> {
    titleInputViewCellOnChangeText?(cell: TitleInputViewCell<Type>, text: string, type: Type): void;
    titleInputViewCellOnSubmitEditing?(cell: TitleInputViewCell<Type>, type: Type): void;
  }

  export class Model<Type = number> {
    cellInterface?: TitleInputViewCell<Type>;

    constructor(
      public titleInput: TitleInputView.Model,
      public type: Type,
    ) {}
  }
}
