import { NavigationContext } from '@react-navigation/native';
import {
  Component,
  createContext,
  createRef,
  type ReactNode,
  use,
  useEffect,
  useState,
} from 'react';
import { Image, View } from 'react-native';
import RNMapView, { type Details, Geojson, Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { operatingSystem } from '../operatingSystem';
import { useScreenReader } from '../screenReader';
import { isSameRegion } from './isSameRegion';
import type {
  MapCoordinate,
  MapMarkerProps,
  MapRegion,
  MapShapeProps,
  MapViewProps,
} from './MapView.types';
import { OwnPositionButton } from './OwnPositionButton';

/** In milliseconds: so long the map travels to its new region. */
const TRAVEL_TIME = 400;
/** A marker is drawn by then. */
const DRAWING_TIME = 500;
/** In points: Apple's map shows one at its top when it is turned. */
const BELOW_COMPASS = 64;
/** Another page lies above this one by then. */
const PAGE_CHANGE_TIME = 500;

export function MapView(props: MapViewProps) {
  return useIsInSight() ? <ShownMap {...props} /> : <View style={props.style} />;
}

/**
 * Android's map takes up its memory anew each time its page comes back, and gives back only the last
 * of it. A covered page gives up its map.
 */
function useIsInSight(): boolean {
  const navigation = use(NavigationContext);
  const [isInSight, setInSight] = useState(true);
  useEffect(() => {
    if (operatingSystem !== 'android' || !navigation) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const endFocus = navigation.addListener('focus', () => {
      clearTimeout(timer);
      setInSight(true);
    });
    const endBlur = navigation.addListener('blur', () => {
      timer = setTimeout(() => setInSight(false), PAGE_CHANGE_TIME);
    });
    return () => {
      clearTimeout(timer);
      endFocus();
      endBlur();
    };
  }, [navigation]);
  return isInSight;
}

class ShownMap extends Component<MapViewProps> {
  private readonly map = createRef<RNMapView>();
  /** The first that the map is given. Without one it would come flying from the Atlantic. */
  private initialRegion = this.props.region ?? undefined;
  private isReady = false;
  /**
   * Since the app last moved the map. Every move after that is the user's: the button to one's own
   * place is no gesture for Google's map, and Apple's tells of none.
   */
  private isTouched = false;
  /** What the user's last move showed. */
  private reported: MapRegion | null = null;
  /** What the map showed after its last move. */
  private shown: MapRegion | null = null;

  override componentDidUpdate({ region: before = null }: MapViewProps) {
    const { region = null } = this.props;
    if (region && !isSameRegion(region, before)) this.show(region);
  }

  private show(region: MapRegion) {
    if (!this.isReady || isSameRegion(region, this.reported)) return;
    this.reported = null;
    this.shown = null;
    this.isTouched = false;
    // The native property would do nothing for a region that it was given before.
    this.map.current?.animateToRegion(region, TRAVEL_TIME);
  }

  private readonly onReady = () => {
    this.isReady = true;
    const { region } = this.props;
    if (region && !isSameRegion(region, this.initialRegion ?? null)) this.show(region);
  };

  private readonly onTouch = () => {
    this.isTouched = true;
  };

  private readonly onRegionChangeEnd = (region: MapRegion, { isGesture }: Details) => {
    // A map that has got another size tells of it, too.
    const isMoved = !this.shown || !isSameView(region, this.shown);
    if (isMoved) this.shown = region;
    const byUser = isGesture || (this.isTouched && isMoved);
    if (byUser) this.reported = region;
    this.props.onRegionChangeEnd?.(region, byUser);
  };

  private readonly goTo = (center: MapCoordinate) => {
    // Apple's map would then say nothing of its next move.
    if (this.shown && isSameView({ ...this.shown, ...center }, this.shown)) return;
    this.isTouched = true;
    this.map.current?.animateCamera({ center });
  };

  override render() {
    const { gesturesEnabled = true, staysFlat = false, region } = this.props;
    const { showsMyLocationButton = false } = this.props;
    this.initialRegion ??= region ?? undefined;
    return (
      <View
        style={this.props.style}
        aria-hidden={!gesturesEnabled}
        pointerEvents={gesturesEnabled ? 'auto' : 'none'}
        onTouchStart={this.onTouch}
      >
        <RNMapView
          ref={this.map}
          style={{ flex: 1 }}
          provider={operatingSystem === 'android' ? PROVIDER_GOOGLE : undefined}
          googleRenderer="LATEST"
          mapType={this.props.type}
          customMapStyle={this.props.customStyle}
          userInterfaceStyle="light"
          initialRegion={this.initialRegion}
          showsUserLocation={this.props.showsUserLocation}
          showsMyLocationButton={showsMyLocationButton}
          toolbarEnabled={false}
          moveOnMarkerPress={false}
          zoomEnabled={gesturesEnabled}
          zoomTapEnabled={gesturesEnabled}
          zoomControlEnabled={gesturesEnabled}
          scrollEnabled={gesturesEnabled}
          rotateEnabled={gesturesEnabled}
          pitchEnabled={gesturesEnabled && !staysFlat}
          onMapReady={this.onReady}
          onRegionChangeComplete={this.onRegionChangeEnd}
        >
          <NamedMarkers>{this.props.children}</NamedMarkers>
        </RNMapView>
        {operatingSystem === 'ios' && showsMyLocationButton && (
          <OwnPositionButton top={BELOW_COMPASS} readView={() => this.shown} onFind={this.goTo} />
        )}
      </View>
    );
  }
}

const AreNamed = createContext(false);

/**
 * A screen reader knows markers by their titles alone. These also show in a bubble when a marker is
 * tapped, so nobody else gets them.
 */
function NamedMarkers({ children }: { children: ReactNode }) {
  return <AreNamed value={useScreenReader()}>{children}</AreNamed>;
}

/** Whether both have the same middle and scale, give or take what nobody sees. */
function isSameView(one: MapRegion, other: MapRegion): boolean {
  const tolerance = other.longitudeDelta / 200;
  const fields = ['latitude', 'longitude', 'longitudeDelta'] as const;
  return fields.every((field) => Math.abs(one[field] - other[field]) < tolerance);
}

export function MapMarker({
  image,
  identifier,
  name,
  isCentered = false,
  children,
  ...marker
}: MapMarkerProps) {
  const { width = 0, height = 0 } = (image ? Image.resolveAssetSource(image) : null) ?? {};
  // On iPhones the map finds nothing that loads pictures: React Native has left it out.
  const isView = image !== undefined && operatingSystem === 'ios';
  const isDrawn = useIsDrawn(image ?? children);
  const isNamed = use(AreNamed);
  return (
    <Marker
      // Android's map takes the height of a new marker only, Apple's the size.
      key={marker.zIndex}
      {...marker}
      image={isView ? undefined : image}
      identifier={identifier}
      testID={identifier}
      title={isNamed ? name : undefined}
      anchor={{ x: 0.5, y: isCentered ? 0.5 : 1 }}
      // Apple's map lays the middle on the place.
      centerOffset={{ x: 0, y: isCentered ? 0 : -height / 2 }}
      tracksViewChanges={!isDrawn}
    >
      {isView ? <Image source={image} style={{ width, height }} /> : children}
    </Marker>
  );
}

/** The map copies a marker's look at every frame as long as it is told to. */
function useIsDrawn(look: ReactNode): boolean {
  const [drawn, setDrawn] = useState<{ look: ReactNode }>();
  useEffect(() => {
    const timer = setTimeout(() => setDrawn({ look }), DRAWING_TIME);
    return () => clearTimeout(timer);
  }, [look]);
  return drawn !== undefined && drawn.look === look;
}

export function MapShape({ identifier: _, name: __, onPress, ...shape }: MapShapeProps) {
  return <Geojson {...shape} tappable={onPress !== undefined} onPress={onPress} />;
}
