import {
  type KeyboardTypeOptions,
  Pressable,
  type ReturnKeyTypeOptions,
  StyleSheet,
  View,
} from 'react-native';
import { ModelView } from '../base/ModelView';
import { ModelTextInput } from '../fields/ModelTextInput';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

/** A title, and a small box for a value with its unit. */
export class TitleInputView extends ModelView<TitleInputView, TitleInputView.Props> {
  private readonly style = ComponentsStyle.instance.titleInputView();
  private input: ModelTextInput | null = null;

  override render() {
    const { model } = this.props;
    return (
      <View
        style={[
          styles.row,
          { height: this.style.height, backgroundColor: this.style.backgroundColor },
        ]}
      >
        <TextView style={[styles.title, this.style.titleStyle]}>{model.title}</TextView>
        <Pressable
          accessible={false}
          disabled={model.isAccessoryDisabled}
          onPress={() => this.input?.focus()}
          style={[
            styles.box,
            {
              width: this.style.accessoryViewWidth,
              borderColor: this.style.accessoryViewBorderColor,
              borderWidth: this.style.accessoryViewBorderWidth,
              borderRadius: this.style.accessoryViewBorderRadius,
            },
          ]}
        >
          <ModelTextInput
            ref={(input) => {
              this.input = input;
            }}
            model={{ ...model, text: model.input, isEnabled: model.isEditable }}
            multiline={model.multiline}
            pointerEvents={model.isEditable ? 'auto' : 'none'}
            accessibilityLabel={model.title}
            placeholderTextColor={this.style.inputPlaceholderTextColor}
            onChangeText={(text) => this.props.titleInputViewOnChangeText?.(text)}
            onSubmitEditing={() => this.props.titleInputViewOnSubmitEditing?.()}
            style={[styles.input, this.style.inputStyle]}
          />
          <TextView style={this.style.accessoryStyle}>{model.accessory}</TextView>
        </Pressable>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: constant.x4,
    paddingHorizontal: constant.x4,
    marginVertical: constant.x4,
  },
  input: { flexShrink: 1 },
});

export namespace TitleInputView {
  export interface Props {
    model: Model;
    titleInputViewOnChangeText?(text: string): void;
    titleInputViewOnSubmitEditing?(): void;
  }

  export class Model {
    title?: string;
    placeholder?: string;
    /** Absent, the box keeps what was typed. */
    input?: string;
    accessory?: string;
    isAccessoryDisabled = false;
    isEditable = true;
    keyboardType: KeyboardTypeOptions = 'default';
    returnKeyType: ReturnKeyTypeOptions = 'default';
    multiline = false;
    autoCapitalize?: 'none' | 'sentences' | 'words' | 'characters';
    autoCorrect?: boolean;
    spellCheck?: boolean;
    viewInterface?: TitleInputView;
  }
}
