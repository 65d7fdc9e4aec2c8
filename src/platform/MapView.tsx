import { View } from 'react-native';
import RNMapView, { Geojson, Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { hasGoogleMaps } from './buildValues';
import { operatingSystem } from './operatingSystem';
import type { MapMarkerProps, MapShapeProps, MapViewProps } from './MapView.types';

export function MapView({
  type,
  customStyle,
  region,
  showsUserLocation,
  showsMyLocationButton = false,
  gesturesEnabled = true,
  onRegionChangeEnd,
  style,
  children,
}: MapViewProps) {
  return (
    <View style={style} pointerEvents={gesturesEnabled ? 'auto' : 'none'}>
      <RNMapView
        style={{ flex: 1 }}
        provider={operatingSystem === 'android' || hasGoogleMaps ? PROVIDER_GOOGLE : undefined}
        googleRenderer="LATEST"
        mapType={type}
        customMapStyle={customStyle}
        initialRegion={region ?? undefined}
        region={region ?? undefined}
        showsUserLocation={showsUserLocation}
        showsMyLocationButton={showsMyLocationButton}
        toolbarEnabled={false}
        moveOnMarkerPress={false}
        zoomEnabled={gesturesEnabled}
        zoomTapEnabled={gesturesEnabled}
        zoomControlEnabled={gesturesEnabled}
        scrollEnabled={gesturesEnabled}
        rotateEnabled={gesturesEnabled}
        pitchEnabled={gesturesEnabled}
        onRegionChangeComplete={(shown, details) =>
          onRegionChangeEnd?.(shown, details.isGesture ?? false)
        }
      >
        {children}
      </RNMapView>
    </View>
  );
}

export function MapMarker({ image, children, ...marker }: MapMarkerProps) {
  return (
    <Marker
      {...marker}
      image={Array.isArray(image) ? image[0] : image}
      // Pins never change once drawn; watching them would cost a redraw at every frame.
      tracksViewChanges={false}
    >
      {children}
    </Marker>
  );
}

export function MapShape({ onPress, ...shape }: MapShapeProps) {
  return <Geojson {...shape} tappable={onPress !== undefined} onPress={onPress} />;
}
