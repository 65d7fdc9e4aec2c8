import { ApplicationLimits } from '@/core/ApplicationLimits';
import { canSeeLocation } from '@/data/models/canSeeLocation';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import { Region } from '@/data/models/Region';
import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { TitleMapView } from '@/ui/shared/maps/TitleMapView';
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
): TitleMapView.Model | undefined {
  const { location, isLocationVisible, fishingWater } = entity;
  if (!location) return undefined;
  return {
    title: fishingWater?.name || ApplicationLocalization.instance.noFishingWaterTitle,
    isTitleHighlighted: true,
    // A secret place is somewhere at its water, or somewhere in the country.
    region: canSeeLocation(entity) ? Region.around(location) : (region ?? defaultRegion),
    outline,
    pin: showPin ? location : undefined,
    isSecret: !isLocationVisible,
  };
}
