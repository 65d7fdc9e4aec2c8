import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelView } from '../base/ModelView';
import { SeparatorCell } from '../lists/SeparatorCell';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { NewsText } from '../text/NewsText';
import { LoadingButton } from './LoadingButton';
import { primaryButton } from './primaryButton';

const { constant } = ApplicationConstraints;

/** The bottom of a form: its button, with what went wrong above it. */
export class PrimaryLargeErrorButton extends ModelView<
  PrimaryLargeErrorButton,
  PrimaryLargeErrorButton.Props
> {
  private readonly style = ComponentsStyle.instance.primaryLargeErrorButton();
  override render() {
    const { model, style, onPress } = this.props;
    const button = primaryButton(model, {
      titleStyle: this.style.titleStyle,
      backgroundColor: this.style.buttonBackgroundColor,
      disabledBackgroundColor: this.style.buttonDisabledBackgroundColor,
      activityIndicatorColor: this.style.buttonActivityIndicatorColor,
      borderRadius: this.style.buttonBorderRadius,
    });
    return (
      <View style={{ backgroundColor: this.style.backgroundColor }}>
        <SeparatorCell />
        <View style={styles.space} />
        {model.hasError && (
          <NewsText style={[styles.error, this.style.errorStyle]}>{model.error}</NewsText>
        )}
        <View style={styles.space} />
        <LoadingButton
          model={button}
          accessibilityLabel={model.title}
          onPress={onPress}
          style={[style, styles.button, { height: this.style.buttonHeight }]}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  space: { height: constant.x8 },
  error: { marginHorizontal: constant.x16 },
  button: { marginHorizontal: constant.x16, marginBottom: constant.x16 },
});

export namespace PrimaryLargeErrorButton {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
    onPress?(): void;
  }
  export class Model {
    readonly title?: string;
    readonly isLoading: boolean = false;
    readonly isDisabled: boolean = false;
    readonly hasError: boolean = false;
    readonly error?: string;
    viewInterface?: PrimaryLargeErrorButton;
  }
}
