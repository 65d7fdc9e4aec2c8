import type { FeatureCollection } from 'geojson';
import type { ReactNode } from 'react';
import type { ImageRequireSource, StyleProp, ViewStyle } from 'react-native';

export interface MapCoordinate {
  latitude: number;
  longitude: number;
}

export interface MapRegion extends MapCoordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** One rule of a map style in the format of Google Maps. */
export interface MapStyleRule {
  featureType?: string;
  elementType?: string;
  stylers: Record<string, string | number>[];
}

export interface MapViewProps {
  type: 'standard' | 'terrain';
  customStyle?: MapStyleRule[];
  /** Shown first and held: the map moves to it when its value changes, and only then. */
  region?: MapRegion | null;
  showsUserLocation?: boolean;
  showsMyLocationButton?: boolean;
  /** Without gestures the map is a picture, and a tap on it reaches the views around it. */
  gesturesEnabled?: boolean;
  /** Can't be tilted, which would lay another place in its middle than it reports. */
  staysFlat?: boolean;
  /** A move has ended. `byGesture` is false when a new `region` caused it. */
  onRegionChangeEnd?: (region: MapRegion, byGesture: boolean) => void;
  style?: StyleProp<ViewStyle>;
  /** Later children lie above earlier ones. */
  children?: ReactNode;
}

export interface MapMarkerProps {
  coordinate: MapCoordinate;
  image?: ImageRequireSource;
  /** Where tests find it. */
  identifier?: string;
  /** What it stands for, to those who can't see it. */
  name?: string;
  /** Its middle lies on its place, in place of the middle of its lower edge. */
  isCentered?: boolean;
  zIndex?: number;
  /** How far beyond the picture a touch still counts, on each side. */
  hitSlop?: number;
  onPress?: () => void;
  /** Drawn in place of an image. */
  children?: ReactNode;
}

export interface MapShapeProps {
  geojson: FeatureCollection;
  /** As for markers. Phones have no views for shapes, and so no names. */
  identifier?: string;
  name?: string;
  fillColor: string;
  strokeColor: string;
  strokeWidth: number;
  onPress?: () => void;
}
