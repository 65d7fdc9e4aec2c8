import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelView } from '../base/ModelView';
import { TouchableView } from '../base/TouchableView';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { LoadingImageView } from './LoadingImageView';

/** A picture that can be pressed. While busy it shows a spinner instead. */
export class ImageButton extends ModelView<ImageButton, ImageButton.Props> {
  private onPress = () => {
    const { model, onPress } = this.props;
    if (!model.isDisabled && !model.isLoading) onPress?.();
  };

  override render() {
    const { model, style, touchStyle, accessibilityLabel } = this.props;
    return (
      <View style={style}>
        <TouchableView
          accessibilityLabel={accessibilityLabel}
          aria-selected={this.props['aria-selected']}
          disabled={model.isDisabled}
          onPress={this.onPress}
          style={[styles.content, touchStyle]}
        >
          {model.isLoading ? (
            <ActivityIndicator
              color={model.activityIndicatorColor}
              style={StyleSheet.absoluteFill}
            />
          ) : (
            model.image && <LoadingImageView model={model.image} style={styles.image} />
          )}
        </TouchableView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center' },
  image: { width: '100%', height: '100%' },
});

export namespace ImageButton {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
    /** Lets it react further around the picture. */
    touchStyle?: StyleProp<ViewStyle>;
    accessibilityLabel?: string;
    'aria-selected'?: boolean;
    onPress?(): void;
  }
  export class Model {
    image?: LoadingImageView.Model;
    isLoading = false;
    isDisabled = false;
    activityIndicatorColor = ApplicationStyle.colors.white;
    viewInterface?: ImageButton;
  }
}
