import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, useContext, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { covered } from '@/platform/views/covered';
import { ModalHosts } from '../modals/ModalHosts';
import { ApplicationStyle } from '../styles/ApplicationStyle';

interface Props {
  modals: Ref<ModalHosts>;
  children: ReactNode;
}

/** A screen between the system's bars, with its alerts and sheets above all of it. */
export function SceneFrame({ modals, children }: Props) {
  const [isCovered, setCovered] = useState(false);
  const navigation = useContext(NavigationContext);
  return (
    <View style={styles.screen}>
      <View {...covered(isCovered)} style={styles.screen}>
        <SafeAreaView style={styles.screen}>
          <StatusBar barStyle="dark-content" animated showHideTransition="fade" />
          {children}
        </SafeAreaView>
      </View>
      <ModalHosts
        ref={modals}
        onCover={setCovered}
        isInFront={() => navigation?.isFocused() ?? true}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ApplicationStyle.colors.white },
});
