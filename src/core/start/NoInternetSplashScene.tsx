import { Component } from 'react';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { TextView } from '@/ui/kit/text/TextView';
import { SplashFrame } from './SplashFrame';
import { SplashStyle } from './SplashStyle';

/** Takes the splash's place while the device has no connection. */
export class NoInternetSplashScene extends Component<NoInternetSplashScene.Props> {
  private readonly retryButton = Object.assign(new PrimaryLargeButton.Model(), {
    title: ApplicationLocalization.instance.retryTitle,
  });

  override render() {
    return (
      <SplashFrame>
        <TextView style={SplashStyle.instance.noInternetConnectionTextStyle}>
          {ApplicationLocalization.instance.noInternetConnectionText}
        </TextView>
        <PrimaryLargeButton
          model={this.retryButton}
          onPress={() => this.props.delegate.noInternetSplashSceneOnTapRetry(this)}
          style={{ alignSelf: 'stretch' }}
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
