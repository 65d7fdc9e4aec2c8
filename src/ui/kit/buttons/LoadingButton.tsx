import { Component } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import type { SpokenProps } from '../base/SpokenProps';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import type { AttributedText } from '../text/AttributedText';
import { ButtonFrame } from './ButtonFrame';

/** A box with a title that can be pressed. While busy it shows a spinner instead. */
export class LoadingButton extends Component<LoadingButton.Props> {
  override render() {
    const { model, ...frame } = this.props;
    return (
      <ButtonFrame
        {...frame}
        accessibilityLabel={frame.accessibilityLabel ?? model.title?.text}
        model={model}
      >
        <View style={{ marginStart: model.contentMarginStart, marginEnd: model.contentMarginEnd }}>
          {model.isLoading ? (
            <ActivityIndicator color={model.activityIndicatorColor} />
          ) : (
            model.title?.textElement()
          )}
        </View>
      </ButtonFrame>
    );
  }
}

export namespace LoadingButton {
  export interface Props extends SpokenProps {
    model: Model;
    style?: StyleProp<ViewStyle>;
    onPress?(): void;
  }

  export class Model {
    readonly title?: AttributedText;
    readonly backgroundColor = ApplicationStyle.colors.black;
    readonly borderColor = ApplicationStyle.colors.black;
    readonly borderWidth: number = 0;
    readonly borderRadius = ApplicationConstraints.constant.x24;
    readonly borderStyle?: 'solid' | 'dashed';
    readonly activityIndicatorColor = ApplicationStyle.colors.white;
    readonly isDisabled: boolean = false;
    readonly isLoading: boolean = false;
    readonly contentMarginStart?: number;
    readonly contentMarginEnd?: number;
  }
}
