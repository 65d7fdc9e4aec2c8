import { Component, createRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { FormFieldFrame } from './FormFieldFrame';
import { FormFieldModel, FormFieldState } from './FormFieldModel';
import { ModelTextInput } from './ModelTextInput';

/** The text field of a form. */
export class PrimaryInputTextField extends Component<PrimaryInputTextField.Props> {
  private readonly style = ComponentsStyle.instance.primaryInputTextField();
  private readonly input = createRef<ModelTextInput>();

  focus(): void {
    this.input.current?.focus();
  }

  reload(): void {
    this.forceUpdate();
  }

  private checkmark() {
    const { isEnabled, checkState } = this.props.model;
    if (!isEnabled) return this.style.disabledCheckmarkImage;
    return checkState === PrimaryInputTextField.CheckState.error
      ? this.style.errorCheckmarkImage
      : this.style.normalCheckmarkImage;
  }

  override render() {
    const { model, style } = this.props;
    const hasError = model.state === PrimaryInputTextField.State.error;
    return (
      <FormFieldFrame
        look={this.style}
        size={{ minHeight: this.style.height }}
        title={model.title}
        showTitle={model.showTitle || model.text !== undefined || hasError}
        error={model.error}
        hasError={hasError}
        style={style}
        accessories={
          model.showCheck && (
            <PictureView source={this.checkmark()} resizeMode="contain" style={styles.checkmark} />
          )
        }
      >
        <ModelTextInput
          ref={this.input}
          model={model}
          multiline={model.multiline}
          accessibilityLabel={model.title ?? model.placeholder}
          placeholderTextColor={this.style.placeholderTextColor}
          onChangeText={(text) => this.props.primaryInputTextFieldOnChangeText?.(text)}
          onSubmitEditing={() => this.props.primaryInputTextFieldOnSubmitEditing?.()}
          style={[
            { maxHeight: model.maxHeight },
            model.isEnabled ? this.style.textStyle : this.style.disabledTextStyle,
          ]}
        />
      </FormFieldFrame>
    );
  }
}

const styles = StyleSheet.create({
  checkmark: {
    width: ApplicationConstraints.constant.x24,
    height: ApplicationConstraints.constant.x24,
  },
});

export namespace PrimaryInputTextField {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
    primaryInputTextFieldOnChangeText?(text: string): void;
    primaryInputTextFieldOnSubmitEditing?(): void;
  }

  export const State = FormFieldState;
  export const CheckState = FormFieldState;

  export class Model extends FormFieldModel {
    showTitle = false;
    showCheck = true;
    multiline?: boolean;
    /** Of the text: more lines scroll inside. */
    maxHeight?: number;
  }
}
