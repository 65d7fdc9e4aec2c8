export enum FishingWatersFilter {
  all = 'all',
  private = 'private',
}
