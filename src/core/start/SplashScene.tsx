import { ActivityIndicator } from 'react-native';
import { SplashFrame } from './SplashFrame';
import { SplashStyle } from './SplashStyle';

/** Shown while the app starts. */
export function SplashScene() {
  return (
    <SplashFrame>
      <ActivityIndicator color={SplashStyle.instance.activityIndicatorColor} />
    </SplashFrame>
  );
}
