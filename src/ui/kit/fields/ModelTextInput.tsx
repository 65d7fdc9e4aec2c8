import { Component, createRef } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { sizedByContent } from '@/platform/views/textInput';
import type { TextInputModel } from './TextInputModel';

interface Props extends TextInputProps {
  model: Readonly<TextInputModel>;
}

/** The system's input, set up by a model and left out of autofill. */
export class ModelTextInput extends Component<Props> {
  private readonly input = createRef<TextInputInstance>();
  private typed = '';

  focus(): void {
    this.input.current?.focus();
  }

  private onChangeText = (text: string) => {
    this.typed = text;
    this.props.onChangeText?.(text);
    this.forceUpdate();
  };

  override render() {
    const { model, style, ...props } = this.props;
    this.typed = model.text ?? this.typed;
    return (
      <TextInput
        ref={this.input}
        autoComplete="off"
        importantForAutofill="no"
        textContentType="none"
        placeholder={model.placeholder}
        editable={model.isEnabled}
        keyboardType={model.keyboardType}
        returnKeyType={model.returnKeyType}
        autoCapitalize={model.autoCapitalize}
        autoCorrect={model.autoCorrect}
        spellCheck={model.spellCheck}
        maxLength={model.maxLength}
        // The keyboard stays up on the way to the next field.
        submitBehavior={
          model.returnKeyType === 'next' && props.onSubmitEditing ? 'submit' : undefined
        }
        blurOnSubmit={model.blurOnSubmit}
        {...props}
        value={this.typed}
        onChangeText={this.onChangeText}
        style={[styles.input, sizedByContent, style]}
      />
    );
  }
}

const styles = StyleSheet.create({
  // The browser's own outline ignores the width.
  input: { padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
