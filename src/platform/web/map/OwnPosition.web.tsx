import { useEffect, useState } from 'react';
import { fetchDevicePosition, hasPositionPermission } from '../../devicePosition';
import type { MapCoordinate } from '../../views/MapView.types';
import words from '../texts.json';
import { useMap } from './MapContext';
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

export function OwnPositionButton() {
  const { map } = useMap();
  const goThere = () => {
    fetchDevicePosition({ timeout: TIMEOUT }).then(
      ({ latitude, longitude }) => map.setView([latitude, longitude]),
      () => {
        // The map stays where it is.
      },
    );
  };
  return (
    <button
      type="button"
      aria-label={words.ownPosition}
      onClick={goThere}
      style={{
        position: 'absolute',
        top: 12,
        right: 12,
        zIndex: 1000,
        width: 40,
        height: 40,
        border: 'none',
        borderRadius: 8,
        background: '#fff',
        boxShadow: '0 1px 4px rgb(6 28 51 / 30%)',
        padding: 8,
      }}
    >
      <svg viewBox="0 0 24 24" fill="none" stroke="#144a75" strokeWidth={2} strokeLinecap="round">
        <circle cx={12} cy={12} r={7} />
        <path d="M12 2v3m0 14v3M2 12h3m14 0h3" />
        <circle cx={12} cy={12} r={2.5} fill="#144a75" />
      </svg>
    </button>
  );
}

async function ownPosition(): Promise<MapCoordinate | null> {
  try {
    return (await hasPositionPermission()) ? await fetchDevicePosition({ timeout: TIMEOUT }) : null;
  } catch {
    return null;
  }
}
