import { Component } from 'react';
import type { ColorValue, ImageStyle, StyleProp } from 'react-native';
import { LaterLoad } from '@/platform/LaterLoad';
import type { FallbackImage } from './FallbackImage';
import { FallbackWalk } from './FallbackWalk';
import { PictureView } from './PictureView';

/** Shows the first picture of its list that can be loaded. */
export class FallbackImageView extends Component<FallbackImageView.Props, FallbackImageView.State> {
  override state = { walk: new FallbackWalk(this.props.image) };
  private readonly laterLoad = new LaterLoad(() =>
    this.setState({ walk: new FallbackWalk(this.props.image) }),
  );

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
    this.laterLoad.forget();
  }

  waitForConnection() {
    this.laterLoad.wait();
  }

  private readonly onLoaded = () => {
    this.state.walk.state = 'loaded';
    if (!this.state.walk.isAtLastResort) this.laterLoad.forget();
    this.props.onLoadEnd();
  };

  private readonly onFailed = () => {
    this.props.onLoadEnd();
    this.laterLoad.wait();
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
