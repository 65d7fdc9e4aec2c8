import { Component } from 'react';
import { Image, type ImageProps } from 'react-native';
import { LaterLoad } from '../LaterLoad';

/** A browser asks for the app's own pictures, too. Whoever hears of a failure sees to it. */
export class ReturningImage extends Component<ImageProps, { load: number }> {
  override state = { load: 0 };
  private readonly laterLoad = new LaterLoad(() =>
    this.setState(({ load }) => ({ load: load + 1 })),
  );

  override componentWillUnmount() {
    this.laterLoad.forget();
  }

  override render() {
    return <Image key={this.state.load} onError={() => this.laterLoad.wait()} {...this.props} />;
  }
}
