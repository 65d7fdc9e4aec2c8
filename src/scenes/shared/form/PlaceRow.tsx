import { PureComponent } from 'react';
import { ApplicationLimits } from '@/core/ApplicationLimits';
import { Bounds } from '@/data/models/Bounds';
import { outlineOf } from '@/ui/shared/maps/outlineOf';
import { TitleMapView } from '@/ui/shared/maps/TitleMapView';
import type { FormPlace } from './FormPlace';

/** The water and a map, both of which lead to the choice of a place. */
export class PlaceRow extends PureComponent<PlaceRow.Props> {
  private region() {
    const { location, region, fishingWater } = this.props;
    if (location && region) return region;
    if (fishingWater?.bounds) return Bounds.region(fishingWater.bounds);
    return ApplicationLimits.Map.defaultRegion;
  }

  override render() {
    const { location, fishingWater, isLocationVisible, placeholder, place } = this.props;
    const map = {
      title: fishingWater?.name || placeholder,
      isTitleHighlighted: Boolean(fishingWater?.name),
      showSearch: !fishingWater,
      region: this.region(),
      outline: outlineOf(fishingWater?.geoJSON),
      pin: location,
      isSecret: !isLocationVisible,
      showEmptyState: !location,
    };
    return <TitleMapView model={map} onPress={place.shouldChooseLocation} />;
  }
}

export namespace PlaceRow {
  export interface Props extends FormPlace.Details {
    /** Stands in for the name of a water. */
    placeholder: string;
    place: FormPlace;
  }
}
