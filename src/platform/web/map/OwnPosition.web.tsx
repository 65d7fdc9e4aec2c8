import { useEffect, useState } from 'react';
import { fetchDevicePosition, hasPositionPermission } from '../../devicePosition';
import type { MapCoordinate } from '../../views/MapView.types';
import { MapMarker } from './MapMarker';

const TIMEOUT = 30_000;

/** The device's own place, where the user lets the app know it. */
export function OwnPosition() {
  const [position, setPosition] = useState<MapCoordinate | null>(null);
  useEffect(() => {
    let isWanted = true;
    void ownPosition().then((found) => {
      if (isWanted) setPosition(found);
    });
    return () => {
      isWanted = false;
    };
  }, []);
  if (!position) return null;
  return (
    <MapMarker coordinate={position} isCentered zIndex={-1}>
      <div
        style={{
          width: 14,
          height: 14,
          borderRadius: 10,
          border: '3px solid #fff',
          background: '#2f7de1',
          boxShadow: '0 0 0 6px rgb(47 125 225 / 20%)',
        }}
      />
    </MapMarker>
  );
}

async function ownPosition(): Promise<MapCoordinate | null> {
  try {
    return (await hasPositionPermission()) ? await fetchDevicePosition({ timeout: TIMEOUT }) : null;
  } catch {
    return null;
  }
}
