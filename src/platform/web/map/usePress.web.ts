import { useEffect } from 'react';
import type { Leaflet } from './leaflet';

export function usePress(layer: Leaflet.Layer, onPress: (() => void) | undefined): void {
  useEffect(() => {
    if (!onPress) return;
    // After the first tap of two something else may lie there.
    const press = ({ originalEvent }: Leaflet.LeafletMouseEvent) => {
      if (originalEvent.detail < 2) onPress();
    };
    layer.on('click', press);
    return () => {
      layer.off('click', press);
    };
  }, [layer, onPress]);
}
