import { createRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { PrimarySecureInputTextField } from './PrimarySecureInputTextField';

export class PrimarySecureInputTextFieldCell<Type = number> extends ModelCell<
  PrimarySecureInputTextFieldCell<Type>,
  PrimarySecureInputTextFieldCell.Props<Type>
> {
  private readonly textField = createRef<PrimarySecureInputTextField>();

  focusKeyboard(): void {
    this.textField.current?.focus();
  }

  override render() {
    const { model, delegate, style } = this.props;
    return (
      <View style={style}>
        <PrimarySecureInputTextField
          ref={this.textField}
          model={model.textField}
          primarySecureInputTextFieldOnChangeText={(text) =>
            delegate?.primarySecureInputTextFieldCellOnChangeText?.(this, text, model.type)
          }
          primarySecureInputTextFieldOnSubmitEditing={() =>
            delegate?.primarySecureInputTextFieldCellOnSubmitEditing?.(this, model.type)
          }
          primarySecureInputTextFieldOnPressToggle={() =>
            delegate?.primarySecureInputTextFieldCellOnPressToggle?.(this, model.type)
          }
          style={styles.field}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  field: { marginHorizontal: ApplicationConstraints.constant.x16 },
});

export namespace PrimarySecureInputTextFieldCell {
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate<Type = number> {
    primarySecureInputTextFieldCellOnChangeText?(
      cell: PrimarySecureInputTextFieldCell<Type>,
      text: string,
      type: Type,
    ): void;
    primarySecureInputTextFieldCellOnSubmitEditing?(
      cell: PrimarySecureInputTextFieldCell<Type>,
      type: Type,
    ): void;
    primarySecureInputTextFieldCellOnPressToggle?(
      cell: PrimarySecureInputTextFieldCell<Type>,
      type: Type,
    ): void;
  }

  export class Model<Type = number> {
    cellInterface?: PrimarySecureInputTextFieldCell<Type>;

    constructor(
      public textField: PrimarySecureInputTextField.Model,
      public type: Type,
    ) {}
  }
}
