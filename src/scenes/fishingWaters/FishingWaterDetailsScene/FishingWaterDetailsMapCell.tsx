import type { FeatureCollection } from 'geojson';
import { StyleSheet } from 'react-native';
import type { Location } from '@/data/models/Location';
import type { Region } from '@/data/models/Region';
import { MapView } from '@/platform/views/MapView';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { BannerView } from '@/ui/shared/cards/BannerView';
import { OutlineView } from '@/ui/shared/maps/OutlineView';
import { PinView } from '@/ui/shared/maps/PinView';
import { FishingWaterDetailsLocalization } from './FishingWaterDetailsLocalization';
import { FishingWaterDetailsStyle } from './FishingWaterDetailsStyle';

const { layout, map: style } = FishingWaterDetailsStyle.instance;

/** A still picture of the water from above, which leads to its map. */
export class FishingWaterDetailsMapCell extends ModelCell<
  FishingWaterDetailsMapCell,
  FishingWaterDetailsMapCell.Props
> {
  private readonly banner = Object.assign(new BannerView.Model(), {
    isDisabled: true,
    text: FishingWaterDetailsLocalization.instance.mapBannerTitle,
    image: style.bannerImage,
    imageTintColor: ApplicationStyle.colors.white,
    backgroundColor: style.bannerBackgroundColor,
  });

  override render() {
    const { region, outline, center } = this.props.model;
    return (
      <TouchableView
        accessibilityLabel={this.banner.text}
        onPress={() => this.props.delegate.fishingWaterDetailsMapCellOnPressBanner()}
        style={layout.map}
      >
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
        <BannerView model={this.banner} style={layout.mapBanner} />
      </TouchableView>
    );
  }
}

export namespace FishingWaterDetailsMapCell {
  export interface Props {
    model: Model;
    delegate: Delegate;
  }

  export interface Delegate {
    fishingWaterDetailsMapCellOnPressBanner(): void;
  }

  export class Model {
    region?: Region;
    outline?: FeatureCollection;
    center?: Location;
    cellInterface?: FishingWaterDetailsMapCell;
  }
}
