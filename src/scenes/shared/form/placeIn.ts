import type { FormPlace } from './FormPlace';

/** Just the place: a row that is given no more stays as it is when something else changes. */
export function placeIn(details: FormPlace.Details): FormPlace.Details {
  const { location, region, fishingWater, isLocationVisible } = details;
  return { location, region, fishingWater, isLocationVisible };
}
