/*
 * Draws a terrain map with the water's outline and a pin, lays a banner near its lower edge and
 * makes the whole one button. The presenter builds the model and has already widened its region,
 * while the scene supplies the press callback. Region, outline and center may each be missing, and
 * the outline or pin is then left out.
 */
import type { FeatureCollection } from 'geojson';
import { PureComponent } from 'react';
import { StyleSheet } from 'react-native';
import type { Location } from '@/data/models/Location';
import type { Region } from '@/data/models/Region';
import { MapView } from '@/platform/views/MapView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { BannerView } from '@/ui/shared/cards/BannerView';
import { OutlineView } from '@/ui/shared/maps/OutlineView';
import { PinView } from '@/ui/shared/maps/PinView';
import { FishingWaterDetailsLocalization } from './FishingWaterDetailsLocalization';
import { FishingWaterDetailsStyle } from './FishingWaterDetailsStyle';

const { layout, map: style } = FishingWaterDetailsStyle.instance;

/** A still picture of the water from above, which leads to its map. */
export class FishingWaterDetailsMapCell extends PureComponent<FishingWaterDetailsMapCell.Props> {
  /**
   * The map's own gestures are off, as the picture is there to be pressed and not moved.
   * absoluteFill stretches the map over the height set by layout.map, and the banner comes after
   * it in the tree so that it is drawn on top.
   */
  override render() {
    const { model, onPress } = this.props;
    const { region, outline, center } = model;
    const { mapBannerTitle } = FishingWaterDetailsLocalization.instance;
    return (
      <TouchableView accessibilityLabel={mapBannerTitle} onPress={onPress} style={layout.map}>
        <MapView
          type="terrain"
          region={region}
          showsUserLocation
          gesturesEnabled={false}
          style={StyleSheet.absoluteFill}
        >
          {outline && <OutlineView outline={outline} />}
          {center && <PinView location={center} image={style.pinImage} />}
        </MapView>
        <BannerView
          text={mapBannerTitle}
          image={style.bannerImage}
          imageTintColor={ApplicationStyle.colors.white}
          backgroundColor={style.bannerBackgroundColor}
          style={layout.mapBanner}
        />
      </TouchableView>
    );
  }
}

export namespace FishingWaterDetailsMapCell {
  export interface Props {
    model: Model;
    onPress(): void;
  }

  // A PureComponent compares props shallowly, so a change made inside the same model object would
  // not be drawn. Pass a new model instead.
  export interface Model {
    readonly region?: Region;
    readonly outline?: FeatureCollection;
    readonly center?: Location;
  }
}
