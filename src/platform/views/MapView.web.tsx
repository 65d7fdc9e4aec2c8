import { Component, createRef } from 'react';
import { View } from 'react-native';
import { searchCloud } from '../cloud/search';
import { LaterLoad } from '../LaterLoad';
import { layGround, readGround } from '../web/map/ground';
import { loadLeaflet } from '../web/map/leaflet';
import { MapContext, type MapParts } from '../web/map/MapContext';
import { OwnPosition } from '../web/map/OwnPosition';
import { boundsOf, DEFAULT_REGION, regionOf } from '../web/map/region';
import { isSameRegion } from './isSameRegion';
import type { MapRegion, MapViewProps } from './MapView.types';
import { OwnPositionButton } from './OwnPositionButton';

export { MapMarker } from '../web/map/MapMarker';
export { MapShape } from '../web/map/MapShape';

/** In seconds: so long the map travels to its new region. */
const TRAVEL_TIME = 0.4;

/** On each side, as a part of the map's size. */
const DRAWN_BEYOND = 0.5;

/** In milliseconds: so long after the first tap of two the second may come. */
const DOUBLE_TAP_TIME = 500;

/** In milliseconds: longer than a busy browser needs to end a zoom. */
const ZOOM_TIME = 5000;

interface MapViewState {
  parts: MapParts | null;
}

/** Draws the country from the app's own map data, so that it needs no other server. */
export class MapView extends Component<MapViewProps, MapViewState> {
  override state: MapViewState = { parts: null };

  private readonly element = createRef<HTMLDivElement>();
  private readonly laterLoad = new LaterLoad(() => void this.load());
  private readonly sizes = new ResizeObserver(() => this.onResize());
  private removeGround = () => {};
  private isMounted = false;
  /** Who has begun the move that is going on. */
  private mover: 'app' | 'user' | null = null;
  private isAppStarting = false;
  private lastLead = -Infinity;
  /** What the user's last move showed. */
  private reported: MapRegion | null = null;

  override componentDidMount() {
    this.isMounted = true;
    void this.load();
  }

  override componentDidUpdate(before: MapViewProps, { parts }: MapViewState) {
    const { region = null, type, gesturesEnabled } = this.props;
    const isOtherGround = type !== before.type || this.state.parts !== parts;
    const isOtherRegion = !isSameRegion(region, before.region ?? null);
    if (isOtherGround && this.state.parts) void this.load();
    // The first region is shown as soon as the map is made.
    if (isOtherRegion && region && parts) this.show(region);
    if (gesturesEnabled !== before.gesturesEnabled) this.switchGestures();
  }

  override componentWillUnmount() {
    this.isMounted = false;
    this.laterLoad.forget();
    this.sizes.disconnect();
    const map = this.state.parts?.map.off();
    // A zoom that the mouse has begun still looks for its map.
    setTimeout(() => map?.remove(), ZOOM_TIME);
  }

  /** First the map, then its ground: what is out of reach comes once the line is back. */
  private async load() {
    try {
      if (this.state.parts) await this.drawGround(this.state.parts);
      else await this.makeMap();
    } catch (error) {
      console.warn('The map could not be loaded.', error);
      if (!this.isMounted) return;
      this.laterLoad.wait();
      // On a weak line, or after a short break, the phone noticed nothing.
      searchCloud();
    }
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
      // Maps without gestures get no focus.
      keyboard: false,
      // Who drags the map sees what is beyond its edges.
      renderer: leaflet.svg({ padding: DRAWN_BEYOND }),
    });
    // Before the map and whatever lies on it.
    element.addEventListener('dblclick', this.onDoubleClick, { capture: true });
    map.on('movestart', () => {
      // Leaflet forgets to end the zoom of a journey that is broken off.
      if (this.mover === 'app' && !this.isAppStarting) map.fire('zoomend');
      this.mover = this.isAppStarting ? 'app' : 'user';
    });
    map.on('moveend', () => this.onMoveEnd(regionOf(map)));
    this.setState({ parts: { leaflet, map } }, () => {
      this.switchGestures();
      this.show(this.props.region ?? DEFAULT_REGION, { travels: false });
      this.sizes.observe(element);
    });
  }

  private show(region: MapRegion, { travels } = { travels: true }) {
    if (isSameRegion(region, this.reported)) return;
    this.reported = null;
    const bounds = boundsOf(region);
    this.lead((map) => {
      // What lies further out is drawn only when the map is there.
      const isDrawn = travels && map.getBounds().pad(DRAWN_BEYOND).contains(bounds);
      if (isDrawn) map.flyToBounds(bounds, { duration: TRAVEL_TIME });
      else map.fitBounds(bounds, { animate: false });
    });
  }

  private onResize() {
    const travels = this.mover === 'app';
    this.lead((map) => {
      // What is drawn on the way fits no other size.
      if (travels) map.stop();
      map.invalidateSize({ animate: false });
    });
    // Before the user moves it, the map shows its region in whatever size it gets.
    if (!this.reported) this.show(this.props.region ?? DEFAULT_REGION, { travels });
  }

  private lead(move: (map: MapParts['map']) => void) {
    if (!this.state.parts) return;
    this.isAppStarting = true;
    this.lastLead = performance.now();
    move(this.state.parts.map);
    this.isAppStarting = false;
  }

  private onMoveEnd(region: MapRegion) {
    // What needs no move ends without having begun.
    const byUser = this.mover !== 'app' && !this.isAppStarting;
    this.mover = null;
    if (byUser) this.reported = region;
    this.props.onRegionChangeEnd?.(region, byUser);
  }

  /** When the first tap has sent the map somewhere, the second stops it, and would zoom there. */
  private readonly onDoubleClick = (event: MouseEvent) => {
    const { region } = this.props;
    if (!region || performance.now() - this.lastLead > DOUBLE_TAP_TIME) return;
    event.stopPropagation();
    this.show(region);
  };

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

  private async drawGround(parts: MapParts) {
    const ground = await readGround();
    if (!this.isMounted) return;
    this.removeGround();
    this.removeGround = layGround(parts, ground, this.props.type);
  }

  override render() {
    const { gesturesEnabled = true, showsUserLocation, showsMyLocationButton } = this.props;
    const { parts } = this.state;
    return (
      <View
        style={this.props.style}
        aria-hidden={!gesturesEnabled}
        pointerEvents={gesturesEnabled ? 'auto' : 'none'}
      >
        <div
          ref={this.element}
          // Whatever lies over the map stays over it.
          style={{ flexGrow: 1, isolation: 'isolate', outline: 'none', background: '#eceee8' }}
        />
        {parts && (
          <MapContext.Provider value={parts}>
            {showsUserLocation && <OwnPosition />}
            {this.props.children}
          </MapContext.Provider>
        )}
        {parts && showsMyLocationButton && (
          <OwnPositionButton
            top={12}
            readView={() => String(parts.map.getCenter())}
            onFind={({ latitude, longitude }) => parts.map.setView([latitude, longitude])}
          />
        )}
      </View>
    );
  }
}
