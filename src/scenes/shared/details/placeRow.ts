import { ApplicationLimits } from '@/core/ApplicationLimits';
import { canSeeLocation } from '@/data/models/canSeeLocation';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import { Region } from '@/data/models/Region';
import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TitleMapView } from '@/ui/shared/maps/TitleMapView';
import { TitleMapViewCell } from '@/ui/shared/maps/TitleMapViewCell';
import type { WaterOnMap } from './WaterOnMap';

const { defaultRegion } = ApplicationLimits.Map;

interface Placed {
  location?: Location;
  isLocationVisible: boolean;
  fishingWater?: FishingWater;
  user?: User;
}

/** The map with the place of something, as far as the user may see it. */
export function placeRow(
  entity: Placed,
  { region, outline }: WaterOnMap,
  showPin = canSeeLocation(entity),
): TitleMapViewCell.Model | undefined {
  const { location, isLocationVisible, fishingWater } = entity;
  if (!location) return undefined;
  const { noFishingWaterTitle } = ApplicationLocalization.instance;
  const title = fishingWater?.name || noFishingWaterTitle;
  const titleMap = Object.assign(new TitleMapView.Model(title), {
    isTitleHighlighted: true,
    showDisclosure: true,
    showSecretLocation: !isLocationVisible,
    location: { show: showPin, location },
    geometry: { show: outline !== undefined, geometry: outline },
    // A secret place is somewhere at its water, or somewhere in the country.
    region: canSeeLocation(entity) ? Region.around(location) : (region ?? defaultRegion),
  });
  return new TitleMapViewCell.Model(titleMap);
}
