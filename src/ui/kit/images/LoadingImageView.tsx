import { Component } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicatorView } from './ActivityIndicatorView';
import type { FallbackImage } from './FallbackImage';
import { FallbackImageView } from './FallbackImageView';

/** A picture at hand shows within this time, without a flash of the spinner. */
const INDICATOR_DELAY = 100;

/** A picture with a spinner over it while it loads. */
export class LoadingImageView extends Component<LoadingImageView.Props> {
  private indicator = new ActivityIndicatorView.Model();
  private delay?: ReturnType<typeof setTimeout>;

  override componentWillUnmount() {
    clearTimeout(this.delay);
  }

  private onLoadStart = () => {
    this.props.model.isLoading = true;
    clearTimeout(this.delay);
    this.delay = setTimeout(() => this.showIndicator(true), INDICATOR_DELAY);
  };

  private onLoadEnd = () => {
    this.props.model.isLoading = false;
    clearTimeout(this.delay);
    this.showIndicator(false);
  };

  /** Redraws the spinner alone, not the picture. */
  private showIndicator(isLoading: boolean) {
    if (this.indicator.isLoading === isLoading) return;
    this.indicator.isLoading = isLoading;
    this.indicator.viewInterface?.reload();
  }

  override render() {
    const { model, style } = this.props;
    this.indicator = new ActivityIndicatorView.Model();
    this.indicator.isLoading = model.isLoading;
    this.indicator.color = model.activityIndicatorColor;
    return (
      <View style={style}>
        <FallbackImageView
          source={model.image.image.source}
          resizeMode={model.image.image.resizeMode}
          fallback={model.image.fallbacks}
          tintColor={model.tintColor}
          style={[
            styles.picture,
            {
              backgroundColor: model.imageBackgroundColor,
              borderRadius: model.borderRadius,
              borderColor: model.borderColor,
              borderWidth: model.borderWidth,
            },
          ]}
          onLoadImageStart={this.onLoadStart}
          onLoadImageEnd={this.onLoadEnd}
        />
        <ActivityIndicatorView model={this.indicator} style={styles.indicator} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  indicator: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

export namespace LoadingImageView {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }

  export class Model {
    activityIndicatorColor?: string;
    imageBackgroundColor?: string;
    borderRadius?: number;
    tintColor?: string;
    borderColor?: string;
    borderWidth = 0;

    constructor(
      public image: FallbackImage,
      public isLoading: boolean,
    ) {}
  }
}
