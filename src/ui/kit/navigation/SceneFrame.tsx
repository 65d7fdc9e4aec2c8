import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, useContext } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ModalFrame } from '../modals/ModalFrame';
import { ModalHosts } from '../modals/ModalHosts';
import { ApplicationStyle } from '../styles/ApplicationStyle';

interface Props {
  modals: Ref<ModalHosts>;
  children: ReactNode;
}

/** A screen between the system's bars, with its alerts and sheets above all of it. */
export function SceneFrame({ modals, children }: Props) {
  const navigation = useContext(NavigationContext);
  const isInFront = () =>
    !ModalHosts.overApp.current?.isCovering && (navigation?.isFocused() ?? true);
  return (
    <ModalFrame modals={modals} isInFront={isInFront}>
      <SafeAreaView style={styles.screen}>
        <StatusBar barStyle="dark-content" animated showHideTransition="fade" />
        {children}
      </SafeAreaView>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ApplicationStyle.colors.white },
});
