import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { covered } from '@/platform/views/covered';
import { ModalHosts } from './ModalHosts';

interface Props extends Pick<ModalHosts.Props, 'isInFront'> {
  modals: Ref<ModalHosts>;
  children: ReactNode;
}

/** What it holds, with alerts and sheets above all of it. */
export function ModalFrame({ modals, isInFront, children }: Props) {
  const [isCovered, setCovered] = useState(false);
  return (
    <View style={styles.frame}>
      <View {...covered(isCovered)} style={styles.frame}>
        {children}
      </View>
      <ModalHosts ref={modals} onCover={setCovered} isInFront={isInFront} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
