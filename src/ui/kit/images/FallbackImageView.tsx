import { Component } from 'react';
import type { ColorValue, ImageStyle, StyleProp } from 'react-native';
import { observeAppInView } from '@/platform/appInView';
import { observeInternetReturn } from '@/platform/internet';
import type { Stop } from '@/platform/stop.types';
import type { CompoundImage, PictureResizeMode, PictureSource } from './CompoundImage';
import { FallbackWalk } from './FallbackWalk';
import { PictureView } from './PictureView';

/** Shows the first picture of its list that can be loaded. */
export class FallbackImageView extends Component<FallbackImageView.Props, FallbackImageView.State> {
  override state = { walk: walkOf(this.props) };
  private readonly stops: Stop[] = [];

  static getDerivedStateFromProps(
    props: FallbackImageView.Props,
    { walk }: FallbackImageView.State,
  ): FallbackImageView.State | null {
    if (props.source === walk.source && props.fallback === walk.fallbacks) return null;
    const next = walkOf(props);
    next.takeOver(walk);
    return { walk: next };
  }

  override componentDidUpdate(_: FallbackImageView.Props, { walk }: FallbackImageView.State) {
    const next = this.state.walk;
    if (next === walk || next.load !== walk.load || !next.current) return;
    // The picture stayed on screen: its owner hears of it as of any other load.
    this.props.onLoadImageStart?.(next.current);
    if (next.state === 'loaded') this.onLoaded(next.current);
  }

  override componentWillUnmount() {
    this.stopWaiting();
  }

  /** The picture was perhaps only out of reach, and the screen may stay for hours. */
  private waitForConnection() {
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
    this.setState({ walk: walkOf(this.props) });
  };

  private onLoaded(image: CompoundImage) {
    this.state.walk.state = 'loaded';
    if (!this.state.walk.isAtLastResort) this.stopWaiting();
    this.props.onLoadImageSuccess?.(image);
    this.props.onLoadImageEnd?.(image);
  }

  private onFailed(image: CompoundImage) {
    this.props.onLoadImageEnd?.(image);
    this.waitForConnection();
    if (this.state.walk.advance()) this.forceUpdate();
    else this.props.onLoadImageFailure?.();
  }

  override render() {
    const { walk } = this.state;
    const image = walk.current;
    const { style, tintColor } = this.props;
    if (!image) return <PictureView style={style} />;
    return (
      <PictureView
        key={walk.load}
        source={image.source}
        resizeMode={image.resizeMode}
        tintColor={tintColor}
        style={style}
        onLoadStart={() => this.props.onLoadImageStart?.(image)}
        onLoad={() => this.onLoaded(image)}
        onError={() => this.onFailed(image)}
      />
    );
  }
}

function walkOf({ source, resizeMode, fallback }: FallbackImageView.Props): FallbackWalk {
  return new FallbackWalk(source, resizeMode, fallback);
}

export namespace FallbackImageView {
  export interface Props {
    source?: PictureSource;
    resizeMode?: PictureResizeMode;
    fallback?: CompoundImage[];
    tintColor?: ColorValue;
    style?: StyleProp<ImageStyle>;
    onLoadImageStart?(image: CompoundImage): void;
    onLoadImageEnd?(image: CompoundImage): void;
    onLoadImageSuccess?(image: CompoundImage): void;
    onLoadImageFailure?(): void;
  }
  export interface State {
    walk: FallbackWalk;
  }
}
