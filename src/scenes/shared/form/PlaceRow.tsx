import { PureComponent } from 'react';
import { ApplicationLimits } from '@/core/ApplicationLimits';
import { Bounds } from '@/data/models/Bounds';
import { outlineOf } from '@/ui/shared/maps/outlineOf';
import { TitleMapView } from '@/ui/shared/maps/TitleMapView';
import { TitleMapViewCell } from '@/ui/shared/maps/TitleMapViewCell';
import type { FormPlace } from './FormPlace';

/** The water and a map, both of which lead to the choice of a place. */
export class PlaceRow extends PureComponent<PlaceRow.Props> implements TitleMapViewCell.Delegate {
  titleMapViewCellOnPressTitle() {
    this.props.place.shouldChooseLocation();
  }

  titleMapViewCellOnPressMap() {
    this.props.place.shouldChooseLocation();
  }

  private region() {
    const { location, region, fishingWater } = this.props;
    if (location && region) return region;
    if (fishingWater?.bounds) return Bounds.region(fishingWater.bounds);
    return ApplicationLimits.Map.defaultRegion;
  }

  private map(): TitleMapView.Model {
    const { location, fishingWater, isLocationVisible, placeholder } = this.props;
    const outline = outlineOf(fishingWater?.geoJSON);
    return Object.assign(new TitleMapView.Model(fishingWater?.name || placeholder), {
      isTitleHighlighted: Boolean(fishingWater?.name),
      showSearch: !fishingWater,
      showDisclosure: true,
      showSecretLocation: !isLocationVisible,
      showEmptyState: !location,
      region: this.region(),
      location: { show: true, location },
      geometry: { show: outline !== undefined, geometry: outline },
    });
  }

  override render() {
    return <TitleMapViewCell model={new TitleMapViewCell.Model(this.map())} delegate={this} />;
  }
}

export namespace PlaceRow {
  export interface Props extends FormPlace.Details {
    /** Stands in for the name of a water. */
    placeholder: string;
    place: FormPlace;
  }
}
