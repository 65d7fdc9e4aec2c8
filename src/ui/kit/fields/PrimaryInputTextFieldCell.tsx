import { createRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { PrimaryInputTextField } from './PrimaryInputTextField';

export class PrimaryInputTextFieldCell<Type = number> extends ModelCell<
  PrimaryInputTextFieldCell<Type>,
  PrimaryInputTextFieldCell.Props<Type>
> {
  private readonly textField = createRef<PrimaryInputTextField>();

  focusKeyboard(): void {
    this.textField.current?.focus();
  }

  override render() {
    const { model, delegate, style } = this.props;
    return (
      <View style={[styles.row, style]}>
        <PrimaryInputTextField
          ref={this.textField}
          model={model.textField}
          primaryInputTextFieldOnChangeText={(text) =>
            delegate?.primaryInputTextFieldCellOnChangeText?.(this, text, model.type)
          }
          primaryInputTextFieldOnSubmitEditing={() =>
            delegate?.primaryInputTextFieldCellOnSubmitEditing?.(this, model.type)
          }
          style={styles.field}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { backgroundColor: ApplicationStyle.colors.white },
  field: { marginHorizontal: ApplicationConstraints.constant.x16 },
});

export namespace PrimaryInputTextFieldCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate<Type = number> {
    primaryInputTextFieldCellOnChangeText?(
      cell: PrimaryInputTextFieldCell<Type>,
      text: string,
      type: Type,
    ): void;
    primaryInputTextFieldCellOnSubmitEditing?(
      cell: PrimaryInputTextFieldCell<Type>,
      type: Type,
    ): void;
  }

  export class Model<Type = number> {
    cellInterface?: PrimaryInputTextFieldCell<Type>;

    constructor(
      public textField: PrimaryInputTextField.Model,
      public type: Type,
    ) {}
  }
}
