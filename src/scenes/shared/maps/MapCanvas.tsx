import type { ReactNode } from 'react';
import { ActivityIndicator, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { ApplicationLimits } from '@/core/ApplicationLimits';
import { fill } from '@/core/helpers/fill';
import type { Location } from '@/data/models/Location';
import type { Region } from '@/data/models/Region';
import { MapView } from '@/platform/views/MapView';
import type { MapStyleRule } from '@/platform/views/MapView.types';
import { ModelView } from '@/ui/kit/base/ModelView';
import { redraw } from '@/ui/kit/base/redraw';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { NewsText } from '@/ui/kit/text/NewsText';

const { constant } = ApplicationConstraints;
const { colors, fonts } = ApplicationStyle;
const { defaultRegion } = ApplicationLimits.Map;

/** The map of a screen: what lies on it, and above it what is loading or went wrong. */
export class MapCanvas<Layers> extends ModelView<MapCanvas<Layers>, MapCanvas.Props<Layers>> {
  private size = { width: 0, height: 0 };
  /** Where the map's shape differs from that of its region, it shows more. */
  private shown: { region: Region; of?: Region } | undefined;
  private covered: { location: Location; foot: number; of?: Region } | undefined;

  private readonly onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    this.size = nativeEvent.layout;
    this.reload();
  };

  private readonly onRegionChangeEnd = (region: Region, byUser: boolean) => {
    const { model } = this.props;
    // So the map stays there, until the model is given another region.
    if (byUser) fill(model, { region });
    this.shown = { region, of: model.region };
    redraw(model, { region: this.liftedRegion() });
    if (byUser) this.props.onMove?.(region);
  };

  private get shownRegion(): Region | undefined {
    return this.shown?.of === this.props.model.region ? this.shown?.region : undefined;
  }

  /** Moves a place up that lies at the foot of the map, so many points high. */
  uncover(location: Location, foot: number) {
    const { model } = this.props;
    this.covered = { location, foot, of: model.region };
    redraw(model, { region: this.liftedRegion() });
  }

  /** With a covered place moved up. A map that is still on its way has to arrive first. */
  private liftedRegion(): Region | undefined {
    const { covered, shownRegion: region } = this;
    const { model } = this.props;
    if (!covered || !region) return model.region;
    this.covered = undefined;
    const { location, foot, of } = covered;
    const lowest = region.latitude - region.latitudeDelta * (0.5 - foot / this.size.height);
    if (of !== model.region || location.latitude >= lowest) return model.region;
    return { ...region, latitude: region.latitude + location.latitude - lowest };
  }

  private renderNotice() {
    const { error, isLoading } = this.props.model;
    if (error) {
      return (
        <View style={[styles.notice, styles.error]} pointerEvents="none">
          <NewsText style={styles.errorText}>{error}</NewsText>
        </View>
      );
    }
    if (!isLoading) return null;
    return (
      <View style={[styles.notice, styles.indicator]} pointerEvents="none">
        <ActivityIndicator color={colors.primaryDarker} />
      </View>
    );
  }

  override render() {
    const { model, renderLayers, showsMyLocationButton, staysFlat, children } = this.props;
    const { longitudeDelta } = this.shownRegion ?? model.region ?? defaultRegion;
    return (
      <View style={styles.canvas} onLayout={this.onLayout}>
        <MapView
          type={model.type}
          customStyle={model.customStyle}
          region={model.region}
          showsUserLocation
          showsMyLocationButton={showsMyLocationButton}
          staysFlat={staysFlat}
          onRegionChangeEnd={this.onRegionChangeEnd}
          style={StyleSheet.absoluteFill}
        >
          {renderLayers(model.layers, this.size.width / longitudeDelta)}
        </MapView>
        {children}
        {this.renderNotice()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  canvas: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  notice: {
    position: 'absolute',
    top: constant.x8,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: constant.x16,
    backgroundColor: colors.white,
  },
  indicator: { width: constant.x32, height: constant.x32 },
  error: {
    maxWidth: '90%',
    paddingHorizontal: constant.x8,
    paddingVertical: constant.x4,
  },
  errorText: textStyle(colors.secondaryLight, fonts.regular, 15, 'center'),
});

export namespace MapCanvas {
  export interface Props<Layers> {
    model: Model<Layers>;
    /** A degree of longitude has so many points. */
    renderLayers(layers: Layers, pointsPerDegree: number): ReactNode;
    showsMyLocationButton?: boolean;
    /** For maps whose middle is what counts. */
    staysFlat?: boolean;
    /** The user has moved the map. */
    onMove?(region: Region): void;
    /** Lies above the map. */
    children?: ReactNode;
  }

  export class Model<Layers> {
    readonly type: 'standard' | 'terrain' = 'terrain';
    readonly customStyle?: MapStyleRule[];
    readonly region?: Region;
    readonly isLoading: boolean = false;
    readonly error?: string;
    viewInterface?: MapCanvas<Layers>;

    constructor(readonly layers: Layers) {}
  }
}
