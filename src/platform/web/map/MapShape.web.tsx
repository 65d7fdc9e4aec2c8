import { useEffect, useState } from 'react';
import type { MapShapeProps } from '../../views/MapView.types';
import { useMap } from './MapContext';
import { usePress } from './usePress';

export function MapShape(props: MapShapeProps) {
  const { geojson, fillColor, strokeColor, strokeWidth, identifier, name, onPress } = props;
  const { leaflet, map } = useMap();
  const [layer] = useState(() =>
    leaflet.geoJSON(undefined, { interactive: onPress !== undefined }),
  );
  useEffect(() => {
    layer.addTo(map);
    return () => {
      layer.remove();
    };
  }, [map, layer]);
  useEffect(() => {
    layer.clearLayers();
    layer.addData(geojson);
  }, [layer, geojson]);
  useEffect(() => {
    layer.setStyle({ color: strokeColor, weight: strokeWidth, fillColor, fillOpacity: 1 });
  }, [layer, geojson, strokeColor, strokeWidth, fillColor]);
  useEffect(() => {
    layer.eachLayer((part) => {
      const element = part instanceof leaflet.Path && part.getElement();
      if (!element) return;
      if (identifier) element.setAttribute('data-testid', identifier);
      if (name) element.setAttribute('aria-label', name);
    });
  }, [leaflet, layer, geojson, identifier, name]);
  usePress(layer, onPress);
  return null;
}
