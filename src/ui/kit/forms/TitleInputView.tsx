import { Component, createRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelTextInput } from '../fields/ModelTextInput';
import { TextInputModel } from '../fields/TextInputModel';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

interface Props {
  title: string;
  /** As it was typed. */
  text: string;
  placeholder: string;
  unit: string;
  onChangeText(text: string): void;
}

/** A title, and a small box for a number with its unit. */
export class TitleInputView extends Component<Props> {
  private readonly style = ComponentsStyle.instance.titleInputView();
  private readonly input = createRef<ModelTextInput>();

  override render() {
    const { title, text, placeholder, unit, onChangeText } = this.props;
    const { style } = this;
    const model = fill(new TextInputModel(), {
      text,
      placeholder,
      keyboardType: 'decimal-pad',
      returnKeyType: 'next',
      autoCapitalize: 'none',
      autoCorrect: false,
      spellCheck: false,
    });
    return (
      <View
        style={[styles.row, { minHeight: style.height, backgroundColor: style.backgroundColor }]}
      >
        <TextView style={[styles.title, style.titleStyle]}>{title}</TextView>
        <Pressable
          accessible={false}
          onPress={() => this.input.current?.focus()}
          style={[
            styles.box,
            {
              minWidth: style.accessoryViewWidth,
              borderColor: style.accessoryViewBorderColor,
              borderWidth: style.accessoryViewBorderWidth,
              borderRadius: style.accessoryViewBorderRadius,
            },
          ]}
        >
          <ModelTextInput
            ref={this.input}
            model={model}
            accessibilityLabel={title}
            // Number keyboards of iPhones have no return key; React Native adds one, in English.
            inputAccessoryViewButtonLabel={ApplicationLocalization.instance.okTitle}
            placeholderTextColor={style.inputPlaceholderTextColor}
            onChangeText={onChangeText}
            style={[styles.input, style.inputStyle]}
          />
          <TextView style={style.accessoryStyle}>{unit}</TextView>
        </Pressable>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: constant.x16 },
  title: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: constant.x4,
    paddingHorizontal: constant.x4,
    marginVertical: constant.x4,
    // The system enlarges what is typed, but not the title, which needs its room.
    maxWidth: '60%',
  },
  input: { flexShrink: 1 },
});
