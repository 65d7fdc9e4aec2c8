import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LogoImageView } from '@/ui/kit/images/LogoImageView';
import { SplashStyle } from './SplashStyle';

const { layout, logoImageStyle } = SplashStyle.instance;

/** The logo in the middle of the screen with something below it. */
export function SplashFrame({ children }: { children: ReactNode }) {
  return (
    <SafeAreaView style={layout.screen}>
      <StatusBar barStyle="dark-content" animated showHideTransition="fade" />
      <LogoImageView model={new LogoImageView.Model(logoImageStyle)} />
      {children}
    </SafeAreaView>
  );
}
