import type { ReactNode } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PrimaryLargeButton } from '@/ui/kit/buttons/PrimaryLargeButton';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

interface Props {
  button: PrimaryLargeButton.Model;
  onPressButton(): void;
  children: ReactNode;
}

/** A screen that only leads on, by the button at its foot. */
export function OnboardingFrame({ button, onPressButton, children }: Props) {
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="dark-content" animated showHideTransition="fade" />
      {children}
      <PrimaryLargeButton model={button} onPress={onPressButton} style={styles.button} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ApplicationStyle.colors.white },
  button: { margin: ApplicationConstraints.constant.x16 },
});
