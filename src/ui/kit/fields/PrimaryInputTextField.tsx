import { createRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '../base/ModelView';
import { TouchableView } from '../base/TouchableView';
import { PictureView } from '../images/PictureView';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { NewsText } from '../text/NewsText';
import { TextView } from '../text/TextView';
import { ModelTextInput } from './ModelTextInput';
import { TextInputModel } from './TextInputModel';

const { constant } = ApplicationConstraints;

/** The text field of a form: a small title over the input, and under the box what is wrong. */
export class PrimaryInputTextField extends ModelView<
  PrimaryInputTextField,
  PrimaryInputTextField.Props,
  { isPasswordShown: boolean }
> {
  override state = { isPasswordShown: false };
  private readonly style = ComponentsStyle.instance.primaryInputTextField();
  private readonly input = createRef<ModelTextInput>();

  focus(): void {
    this.input.current?.focus();
  }

  private readonly togglePassword = () =>
    this.setState(({ isPasswordShown }) => ({ isPasswordShown: !isPasswordShown }));

  private renderPasswordToggle() {
    const { isPasswordShown } = this.state;
    const { showImage, hideImage } = ComponentsStyle.instance.primarySecureInputTextField();
    const { showPasswordAccessibilityLabel, hidePasswordAccessibilityLabel } =
      ApplicationLocalization.instance;
    return (
      <TouchableView
        accessibilityLabel={
          isPasswordShown ? hidePasswordAccessibilityLabel : showPasswordAccessibilityLabel
        }
        onPress={this.togglePassword}
      >
        <PictureView
          source={isPasswordShown ? showImage : hideImage}
          resizeMode="contain"
          style={styles.icon}
        />
      </TouchableView>
    );
  }

  private renderCheckmark() {
    const { isEnabled, isAccepted } = this.props.model;
    const { normalCheckmarkImage, errorCheckmarkImage, disabledCheckmarkImage } = this.style;
    const image = isAccepted ? normalCheckmarkImage : errorCheckmarkImage;
    return (
      <PictureView
        source={isEnabled ? image : disabledCheckmarkImage}
        resizeMode="contain"
        style={styles.icon}
      />
    );
  }

  private renderInput() {
    const { model, onChangeText, onSubmitEditing } = this.props;
    const { textStyle, disabledTextStyle, placeholderTextColor } = this.style;
    return (
      <ModelTextInput
        ref={this.input}
        model={model}
        multiline={model.multiline}
        secureTextEntry={model.isPassword && !this.state.isPasswordShown}
        textContentType={model.isPassword ? 'oneTimeCode' : 'none'}
        accessibilityLabel={model.title ?? model.placeholder}
        placeholderTextColor={placeholderTextColor}
        onChangeText={onChangeText}
        onSubmitEditing={() => onSubmitEditing?.()}
        style={[{ maxHeight: model.maxHeight }, model.isEnabled ? textStyle : disabledTextStyle]}
      />
    );
  }

  override render() {
    const { model, style } = this.props;
    const { height, backgroundColor, borderWidth, borderRadius } = this.style;
    const { title, text, error } = model;
    const hasError = error !== undefined;
    const borderColor = hasError ? this.style.errorBorderColor : this.style.normalBorderColor;
    return (
      <View style={style}>
        <View
          style={[
            styles.box,
            { minHeight: height, backgroundColor, borderColor, borderWidth, borderRadius },
          ]}
        >
          <View style={styles.texts}>
            {(model.showTitle || text !== undefined || hasError) && (
              <TextView style={this.style.titleStyle}>{title}</TextView>
            )}
            {this.renderInput()}
          </View>
          {model.isPassword && this.renderPasswordToggle()}
          {model.isAccepted !== undefined && this.renderCheckmark()}
        </View>
        {hasError && <NewsText style={[styles.error, this.style.errorStyle]}>{error}</NewsText>}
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
  texts: { flex: 1, paddingVertical: constant.x3 },
  icon: { width: constant.x24, height: constant.x24 },
  error: { marginTop: constant.x4 },
});

export namespace PrimaryInputTextField {
  export interface Props {
    model: Model;
    onChangeText?(text: string): void;
    onSubmitEditing?(): void;
    style?: StyleProp<ViewStyle>;
  }

  export class Model extends TextInputModel {
    readonly title?: string;
    /** Also above an empty field. */
    readonly showTitle: boolean = false;
    /** What is wrong with the text. */
    readonly error?: string;
    /** Whether the text will do, as a mark at the end says. Absent, there is no mark. */
    readonly isAccepted?: boolean;
    /** The characters stay hidden until somebody wants to see them. */
    readonly isPassword: boolean = false;
    readonly multiline?: boolean;
    /** Of the text: more lines scroll inside. */
    readonly maxHeight?: number;
    viewInterface?: PrimaryInputTextField;
  }
}
