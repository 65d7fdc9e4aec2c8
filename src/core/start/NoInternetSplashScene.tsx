import { Component } from 'react';
import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { TextView } from '@/ui/kit/text/TextView';
import { NoInternetSplashStyle } from './NoInternetSplashStyle';
import { SplashFrame } from './SplashFrame';

/** Takes the splash's place while the device has no connection. */
export class NoInternetSplashScene extends Component<NoInternetSplashScene.Props> {
  private readonly retryButton = fill(new PrimaryLargeButton.Model(), {
    title: ApplicationLocalization.instance.retryTitle,
  });

  override render() {
    const { layout, noInternetConnectionTextStyle } = NoInternetSplashStyle.instance;
    return (
      <SplashFrame>
        <TextView style={noInternetConnectionTextStyle}>
          {ApplicationLocalization.instance.noInternetConnectionText}
        </TextView>
        <PrimaryLargeButton
          model={this.retryButton}
          onPress={() => this.props.delegate.noInternetSplashSceneOnTapRetry(this)}
          style={layout.button}
        />
      </SplashFrame>
    );
  }
}

export namespace NoInternetSplashScene {
  export interface Props {
    delegate: Delegate;
  }
  export interface Delegate {
    noInternetSplashSceneOnTapRetry(scene: NoInternetSplashScene): void;
  }
}
