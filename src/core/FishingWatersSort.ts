export enum FishingWatersSort {
  rating = 'rating',
  closest = 'closest',
}
