import { Component, createRef } from 'react';
import { View } from 'react-native';
import { isSameRegion } from './isSameRegion';
import type { MapRegion, MapViewProps } from './MapView.types';
import { layGround, readGround } from './web/map/ground';
import { loadLeaflet } from './web/map/leaflet';
import { MapContext, type MapParts } from './web/map/MapContext';
import { OwnPosition, OwnPositionButton } from './web/map/OwnPosition';
import { boundsOf, DEFAULT_REGION, regionOf } from './web/map/region';

export { MapMarker } from './web/map/MapMarker';
export { MapShape } from './web/map/MapShape';

interface MapViewState {
  parts: MapParts | null;
}

/** Draws the country from the app's own map data, so that it needs no other server. */
export class MapView extends Component<MapViewProps, MapViewState> {
  override state: MapViewState = { parts: null };

  private readonly element = createRef<HTMLDivElement>();
  private readonly sizes = new ResizeObserver(() => this.onResize());
  private removeGround = () => {};
  private isMounted = false;
  /** The app moves the map now, not the user. */
  private isLed = false;
  /** What the user's last move showed. */
  private reported: MapRegion | null = null;

  override componentDidMount() {
    this.isMounted = true;
    void this.makeMap();
  }

  override componentDidUpdate(before: MapViewProps, { parts }: MapViewState) {
    const { region = null, type, gesturesEnabled } = this.props;
    if (region && !isSameRegion(region, before.region ?? null)) this.show(region);
    if (type !== before.type || this.state.parts !== parts) void this.drawGround();
    if (gesturesEnabled !== before.gesturesEnabled) this.switchGestures();
  }

  override componentWillUnmount() {
    this.isMounted = false;
    this.sizes.disconnect();
    this.state.parts?.map.remove();
  }

  private async makeMap() {
    const leaflet = await loadLeaflet();
    const element = this.element.current;
    if (!this.isMounted || !element) return;
    const map = leaflet.map(element, {
      attributionControl: false,
      zoomControl: false,
      // A region fills the map exactly, as on phones.
      zoomSnap: 0,
      minZoom: 4,
      maxZoom: 18,
      trackResize: false,
    });
    map.on('moveend', () => this.onMoveEnd(regionOf(map.getBounds())));
    this.setState({ parts: { leaflet, map } }, () => {
      this.switchGestures();
      this.show(this.props.region ?? DEFAULT_REGION);
      this.sizes.observe(element);
    });
  }

  private show(region: MapRegion) {
    if (isSameRegion(region, this.reported)) return;
    this.reported = null;
    this.lead((map) => map.fitBounds(boundsOf(region), { animate: false }));
  }

  private onResize() {
    const { region } = this.props;
    this.lead((map) => map.invalidateSize({ animate: false }));
    // Before the user moves it, the map shows its region in whatever size it gets.
    if (!this.reported) this.show(region ?? DEFAULT_REGION);
  }

  private lead(move: (map: MapParts['map']) => void) {
    if (!this.state.parts) return;
    this.isLed = true;
    move(this.state.parts.map);
    this.isLed = false;
  }

  private onMoveEnd(region: MapRegion) {
    if (!this.isLed) this.reported = region;
    this.props.onRegionChangeEnd?.(region, !this.isLed);
  }

  private switchGestures() {
    const map = this.state.parts?.map;
    if (!map) return;
    const gestures = [
      map.dragging,
      map.touchZoom,
      map.doubleClickZoom,
      map.scrollWheelZoom,
      map.boxZoom,
      map.keyboard,
    ];
    for (const gesture of gestures) {
      if (this.props.gesturesEnabled ?? true) gesture.enable();
      else gesture.disable();
    }
  }

  private async drawGround() {
    const ground = await readGround();
    const { parts } = this.state;
    if (!this.isMounted || !parts) return;
    this.removeGround();
    this.removeGround = layGround(parts, ground, this.props.type);
  }

  override render() {
    const { gesturesEnabled = true, showsUserLocation, showsMyLocationButton } = this.props;
    const { parts } = this.state;
    return (
      <View style={this.props.style} pointerEvents={gesturesEnabled ? 'auto' : 'none'}>
        <div
          ref={this.element}
          // Whatever lies over the map stays over it.
          style={{ flexGrow: 1, isolation: 'isolate', outline: 'none', background: '#eceee8' }}
        />
        {parts && (
          <MapContext.Provider value={parts}>
            {showsUserLocation && <OwnPosition />}
            {showsMyLocationButton && <OwnPositionButton />}
            {this.props.children}
          </MapContext.Provider>
        )}
      </View>
    );
  }
}
