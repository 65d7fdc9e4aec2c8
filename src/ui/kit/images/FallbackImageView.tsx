import { Component } from 'react';
import type { ColorValue, ImageStyle, StyleProp } from 'react-native';
import { observeAppInView } from '@/platform/appInView';
import { observeInternetReturn } from '@/platform/internet';
import type { Stop } from '@/platform/stop.types';
import type { FallbackImage } from './FallbackImage';
import { FallbackWalk } from './FallbackWalk';
import { PictureView } from './PictureView';

/** Shows the first picture of its list that can be loaded. */
export class FallbackImageView extends Component<FallbackImageView.Props, FallbackImageView.State> {
  override state = { walk: new FallbackWalk(this.props.image) };
  private readonly stops: Stop[] = [];

  static getDerivedStateFromProps(
    { image }: FallbackImageView.Props,
    { walk }: FallbackImageView.State,
  ): FallbackImageView.State | null {
    if (image === walk.image) return null;
    const next = new FallbackWalk(image);
    next.takeOver(walk);
    return { walk: next };
  }

  override componentWillUnmount() {
    this.stopWaiting();
  }

  /** The picture was perhaps only out of reach, and the screen may stay for hours. */
  waitForConnection() {
    if (this.stops.length > 0) return;
    this.stops.push(
      observeInternetReturn(this.startOver),
      observeAppInView((isInView) => isInView && this.startOver()),
    );
  }

  private stopWaiting() {
    for (const stop of this.stops.splice(0)) stop();
  }

  private readonly startOver = () => {
    this.stopWaiting();
    this.setState({ walk: new FallbackWalk(this.props.image) });
  };

  private readonly onLoaded = () => {
    this.state.walk.state = 'loaded';
    if (!this.state.walk.isAtLastResort) this.stopWaiting();
    this.props.onLoadEnd();
  };

  private readonly onFailed = () => {
    this.props.onLoadEnd();
    this.waitForConnection();
    if (this.state.walk.advance()) this.forceUpdate();
  };

  override render() {
    const { walk } = this.state;
    const { tintColor, style, onLoadStart } = this.props;
    return (
      <PictureView
        key={walk.load}
        source={walk.current.source}
        resizeMode={walk.current.resizeMode}
        tintColor={tintColor}
        style={style}
        onLoadStart={onLoadStart}
        onLoad={this.onLoaded}
        onError={this.onFailed}
      />
    );
  }
}

export namespace FallbackImageView {
  export interface Props {
    image: FallbackImage;
    tintColor?: ColorValue;
    style?: StyleProp<ImageStyle>;
    onLoadStart(): void;
    onLoadEnd(): void;
  }

  export interface State {
    walk: FallbackWalk;
  }
}
