import type { ReactNode } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LogoImageView } from '@/ui/kit/images/LogoImageView';
import { SplashStyle } from './SplashStyle';

const { backgroundColor, logoImageStyle, spacing } = SplashStyle.instance;

/** The logo in the middle of the screen with something below it. */
export function SplashFrame({ children }: { children: ReactNode }) {
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="dark-content" animated showHideTransition="fade" />
      <LogoImageView model={new LogoImageView.Model(logoImageStyle)} />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing,
    padding: spacing,
    backgroundColor,
  },
});
