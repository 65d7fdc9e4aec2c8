import { Component, createRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '../base/TouchableView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { FormFieldFrame } from './FormFieldFrame';
import { FormFieldModel, FormFieldState } from './FormFieldModel';
import { ModelTextInput } from './ModelTextInput';

/** The password field of a form. Its owner shows or hides the characters. */
export class PrimarySecureInputTextField extends Component<PrimarySecureInputTextField.Props> {
  private readonly style = ComponentsStyle.instance.primarySecureInputTextField();
  private readonly input = createRef<ModelTextInput>();

  focus(): void {
    this.input.current?.focus();
  }

  reload(): void {
    this.forceUpdate();
  }

  private renderToggle() {
    const { secureTextEntry } = this.props.model;
    const { showPasswordAccessibilityLabel, hidePasswordAccessibilityLabel } =
      ApplicationLocalization.instance;
    return (
      <TouchableView
        accessibilityLabel={
          secureTextEntry ? showPasswordAccessibilityLabel : hidePasswordAccessibilityLabel
        }
        onPress={() => this.props.primarySecureInputTextFieldOnPressToggle?.()}
      >
        <PictureView
          source={secureTextEntry ? this.style.hideImage : this.style.showImage}
          resizeMode="contain"
          style={styles.icon}
        />
      </TouchableView>
    );
  }

  override render() {
    const { model, style } = this.props;
    const hasError = model.state === PrimarySecureInputTextField.State.error;
    const isCheckError = model.checkState === PrimarySecureInputTextField.CheckState.error;
    return (
      <FormFieldFrame
        look={this.style}
        size={{ minHeight: this.style.height }}
        title={model.title}
        showTitle={model.text !== undefined || hasError}
        error={model.error}
        hasError={hasError}
        style={style}
        accessories={
          <>
            {this.renderToggle()}
            <PictureView
              source={
                isCheckError ? this.style.errorCheckmarkImage : this.style.normalCheckmarkImage
              }
              resizeMode="contain"
              style={styles.icon}
            />
          </>
        }
      >
        <ModelTextInput
          ref={this.input}
          model={model}
          secureTextEntry={model.secureTextEntry}
          textContentType="oneTimeCode"
          accessibilityLabel={model.title ?? model.placeholder}
          placeholderTextColor={this.style.placeholderTextColor}
          onChangeText={(text) => this.props.primarySecureInputTextFieldOnChangeText?.(text)}
          onSubmitEditing={() => this.props.primarySecureInputTextFieldOnSubmitEditing?.()}
          style={this.style.textStyle}
        />
      </FormFieldFrame>
    );
  }
}

const styles = StyleSheet.create({
  icon: {
    width: ApplicationConstraints.constant.x24,
    height: ApplicationConstraints.constant.x24,
  },
});

export namespace PrimarySecureInputTextField {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
    primarySecureInputTextFieldOnChangeText?(text: string): void;
    primarySecureInputTextFieldOnSubmitEditing?(): void;
    primarySecureInputTextFieldOnPressToggle?(): void;
  }

  export const State = FormFieldState;
  export const CheckState = FormFieldState;

  export class Model extends FormFieldModel {
    secureTextEntry = true;
  }
}
