import { createRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelView } from '../base/ModelView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { ModelTextInput } from './ModelTextInput';
import { TextInputModel } from './TextInputModel';

const { constant } = ApplicationConstraints;

/** The field of a search bar. */
export class SearchInputTextField extends ModelView<
  SearchInputTextField,
  SearchInputTextField.Props
> {
  private readonly style = ComponentsStyle.instance.searchInputTextField();
  private readonly input = createRef<ModelTextInput>();

  focus(): void {
    this.input.current?.focus();
  }

  override render() {
    const { model, style } = this.props;
    return (
      <View style={style}>
        <View
          style={[
            styles.box,
            {
              minHeight: this.style.height,
              backgroundColor: this.style.backgroundColor,
              borderColor: this.style.borderColor,
              borderWidth: this.style.borderWidth,
              borderRadius: this.style.borderRadius,
            },
          ]}
        >
          <PictureView source={this.style.searchImage} resizeMode="contain" style={styles.icon} />
          <ModelTextInput
            ref={this.input}
            model={model}
            multiline={model.multiline}
            autoFocus={model.autoFocus}
            accessibilityLabel={model.placeholder}
            placeholderTextColor={this.style.placeholderTextColor}
            onChangeText={(text) => this.props.searchInputTextFieldOnChangeText?.(text)}
            onSubmitEditing={() => this.props.searchInputTextFieldOnSubmitEditing?.()}
            style={[styles.input, this.style.textStyle]}
          />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
  },
  icon: { width: constant.x20, height: constant.x20 },
  input: { flex: 1 },
});

export namespace SearchInputTextField {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
    searchInputTextFieldOnChangeText?(text: string): void;
    searchInputTextFieldOnSubmitEditing?(): void;
  }

  export class Model extends TextInputModel {
    multiline?: boolean;
    autoFocus?: boolean;
    viewInterface?: SearchInputTextField;
  }
}
