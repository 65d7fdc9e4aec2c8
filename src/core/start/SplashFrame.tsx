import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { LogoImageView } from '@/ui/kit/images/LogoImageView';
import { SplashStyle } from './SplashStyle';

const { layout, logoImageStyle } = SplashStyle.instance;

/** The logo where the system's own splash shows it, and something below it. */
export function SplashFrame({ children }: { children: ReactNode }) {
  return (
    <View style={layout.screen}>
      <StatusBar barStyle="dark-content" animated showHideTransition="fade" />
      <LogoImageView logo={logoImageStyle} />
      <View style={layout.below}>{children}</View>
    </View>
  );
}
