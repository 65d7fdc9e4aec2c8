import { useEffect } from 'react';
import type { Leaflet } from './leaflet';

export function usePress(layer: Leaflet.Layer, onPress: (() => void) | undefined): void {
  useEffect(() => {
    if (!onPress) return;
    const press = () => onPress();
    layer.on('click', press);
    return () => {
      layer.off('click', press);
    };
  }, [layer, onPress]);
}
