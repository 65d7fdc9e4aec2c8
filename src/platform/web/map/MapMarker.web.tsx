import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { LaterLoad } from '../../LaterLoad';
import { isPictureFile } from '../../photos/pictures';
import type { MapMarkerProps } from '../../views/MapView.types';
import { useMap } from './MapContext';
import { usePress } from './usePress';

export function MapMarker(props: MapMarkerProps) {
  const { coordinate, image, identifier, name, zIndex = 0, hitSlop = 0, onPress } = props;
  const { leaflet, map } = useMap();
  const [element] = useState(() => document.createElement('div'));
  const [marker] = useState(() =>
    leaflet.marker([coordinate.latitude, coordinate.longitude], {
      icon: leaflet.divIcon({ html: element, className: '', iconSize: [0, 0] }),
      interactive: onPress !== undefined,
      keyboard: false,
    }),
  );
  useEffect(() => {
    marker.addTo(map);
    return () => {
      marker.remove();
    };
  }, [map, marker]);
  useEffect(() => {
    marker.setLatLng([coordinate.latitude, coordinate.longitude]);
  }, [marker, coordinate.latitude, coordinate.longitude]);
  useEffect(() => {
    marker.setZIndexOffset(zIndex * 10000);
  }, [marker, zIndex]);
  usePress(marker, onPress);
  return createPortal(
    <div
      data-testid={identifier}
      role={onPress && 'button'}
      aria-label={name}
      style={{
        position: 'absolute',
        width: 'max-content',
        padding: hitSlop,
        transform: `translate(-50%, ${props.isCentered ? '-50%' : `calc(-100% + ${hitSlop}px)`})`,
      }}
    >
      {props.children ?? <Pin image={image} />}
    </div>,
    element,
  );
}

/** React Native's picture measures the page for each; there may be a thousand. */
function Pin({ image }: { image: unknown }) {
  const [load, setLoad] = useState(0);
  const [laterLoad] = useState(() => new LaterLoad(() => setLoad((count) => count + 1)));
  useEffect(() => () => laterLoad.forget(), [laterLoad]);
  if (!isPictureFile(image)) return null;
  const { uri, width, height } = image;
  return (
    <img
      key={load}
      onError={() => laterLoad.wait()}
      src={uri}
      width={width}
      height={height}
      alt=""
      draggable={false}
      style={{ display: 'block' }}
    />
  );
}
