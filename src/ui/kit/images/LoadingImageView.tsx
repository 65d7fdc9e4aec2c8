import { Component, createRef } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FallbackImage } from './FallbackImage';
import { FallbackImageView } from './FallbackImageView';

/** A picture at hand shows within this time, without a flash of the spinner. */
const SPINNER_DELAY = 100;

/** A picture with a spinner over it while it loads. */
export class LoadingImageView extends Component<LoadingImageView.Props> {
  private readonly picture = createRef<FallbackImageView>();
  private readonly spinner = createRef<Spinner>();
  private delay?: ReturnType<typeof setTimeout>;

  override componentWillUnmount() {
    clearTimeout(this.delay);
  }

  private readonly onLoadStart = () => {
    clearTimeout(this.delay);
    this.delay = setTimeout(this.onSlowLoad, SPINNER_DELAY);
  };

  private readonly onSlowLoad = () => {
    this.spinner.current?.setState({ isShown: true });
    // Phones tell nothing of a request that was lost with the signal.
    this.picture.current?.waitForConnection();
  };

  private readonly onLoadEnd = () => {
    clearTimeout(this.delay);
    this.spinner.current?.setState({ isShown: false });
  };

  override render() {
    const { image, tintColor, activityIndicatorColor, style, ...look } = this.props;
    return (
      <View style={style}>
        <FallbackImageView
          ref={this.picture}
          image={image}
          tintColor={tintColor}
          onLoadStart={this.onLoadStart}
          onLoadEnd={this.onLoadEnd}
          style={[
            styles.picture,
            {
              backgroundColor: look.imageBackgroundColor,
              borderRadius: look.borderRadius,
              borderColor: look.borderColor,
              borderWidth: look.borderWidth,
            },
          ]}
        />
        <Spinner ref={this.spinner} color={activityIndicatorColor} />
      </View>
    );
  }
}

/** Comes and goes without a new drawing of the picture below it. */
class Spinner extends Component<{ color?: string }, { isShown: boolean }> {
  override state = { isShown: false };

  override render() {
    if (!this.state.isShown) return null;
    return (
      <View style={styles.spinner}>
        <ActivityIndicator color={this.props.color} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

export namespace LoadingImageView {
  /** A picture, and how it is drawn. */
  export interface Picture {
    image: FallbackImage;
    tintColor?: string;
    activityIndicatorColor?: string;
    imageBackgroundColor?: string;
    borderRadius?: number;
    borderColor?: string;
    borderWidth?: number;
  }

  export interface Props extends Picture {
    style?: StyleProp<ViewStyle>;
  }
}
