import { Pressable, StyleSheet, View } from 'react-native';
import { fetchDevicePosition } from '../devicePosition';
import words from '../texts.json';
import type { MapCoordinate } from './MapView.types';

/** In milliseconds. */
const TIMEOUT = 30_000;

interface Props {
  top: number;
  /** What the map shows, the same until it is moved. */
  readView: () => unknown;
  onFind: (place: MapCoordinate) => void;
}

/** For maps that have no such button of their own. */
export function OwnPositionButton({ top, readView, onFind }: Props) {
  const find = () => {
    const before = readView();
    fetchDevicePosition({ timeout: TIMEOUT }).then(
      (place) => {
        // Who has moved the map meanwhile doesn't wait for it any more.
        if (readView() === before) onFind(place);
      },
      () => {
        // The map stays where it is.
      },
    );
  };
  return (
    <Pressable
      role="button"
      aria-label={words.ownPosition}
      onPress={find}
      style={[styles.button, { top }]}
    >
      <View style={[styles.tick, styles.upright]} />
      <View style={styles.tick} />
      <View style={styles.ring}>
        <View style={styles.dot} />
      </View>
    </Pressable>
  );
}

const BLUE = '#144a75';

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(6, 28, 51, 0.3)',
  },
  tick: { position: 'absolute', width: 22, height: 2, borderRadius: 1, backgroundColor: BLUE },
  upright: { transform: [{ rotate: '90deg' }] },
  ring: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 8,
    borderColor: BLUE,
    backgroundColor: '#fff',
  },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: BLUE },
});
