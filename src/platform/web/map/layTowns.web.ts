import type { Stop } from '../../stop.types';
import type { Leaflet } from './leaflet';
import type { MapParts } from './MapContext';
import towns from './towns.json';

/** The largest towns come first; from further away only these have room for their names. */
const LARGEST = 8;
const ALL_ZOOM = 7;

/** Names the towns, as far as the map is near enough. */
export function layTowns({ leaflet, map }: MapParts): Stop {
  const markers = towns.map((town) => townMarker(leaflet, town));
  const largest = leaflet.layerGroup(markers.slice(0, LARGEST)).addTo(map);
  const others = leaflet.layerGroup(markers.slice(LARGEST));
  const update = () => {
    if (map.getZoom() >= ALL_ZOOM) others.addTo(map);
    else others.remove();
  };
  map.on('zoomend', update);
  update();
  return () => {
    map.off('zoomend', update);
    largest.remove();
    others.remove();
  };
}

function townMarker(
  leaflet: typeof Leaflet,
  { name, latitude, longitude }: (typeof towns)[number],
): Leaflet.Marker {
  const label = document.createElement('span');
  // The name below its dot, as pins stand above theirs.
  label.textContent = `•\n${name}`;
  label.ariaHidden = 'true';
  Object.assign(label.style, {
    position: 'absolute',
    transform: 'translate(-50%, -6px)',
    whiteSpace: 'pre',
    textAlign: 'center',
    font: '12px/12px Manrope-SemiBold, sans-serif',
    color: '#6f7a6c',
    textShadow: '0 0 3px #fff, 0 0 3px #fff',
  });
  return leaflet.marker([latitude, longitude], {
    // Above all outlines, but below the pins.
    pane: 'shadowPane',
    interactive: false,
    keyboard: false,
    icon: leaflet.divIcon({ html: label, className: '', iconSize: [0, 0] }),
  });
}
