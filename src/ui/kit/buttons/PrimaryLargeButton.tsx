import type { StyleProp, ViewStyle } from 'react-native';
import { ModelView } from '../base/ModelView';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { LoadingButton } from './LoadingButton';
import { primaryButton } from './primaryButton';

/** The main button of a screen. */
export class PrimaryLargeButton extends ModelView<PrimaryLargeButton, PrimaryLargeButton.Props> {
  private readonly style = ComponentsStyle.instance.primaryLargeButton();

  override render() {
    const { model, style, onPress } = this.props;
    if (!model.isVisible) return null;
    return (
      <LoadingButton
        model={primaryButton(model, this.style)}
        accessibilityLabel={model.title}
        onPress={onPress}
        style={[style, { height: this.style.height }]}
      />
    );
  }
}

export namespace PrimaryLargeButton {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
    onPress?(): void;
  }
  export class Model {
    readonly title?: string;
    readonly isLoading: boolean = false;
    readonly isDisabled: boolean = false;
    readonly isVisible: boolean = true;
    viewInterface?: PrimaryLargeButton;
  }
}
