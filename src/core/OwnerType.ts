/** Whose catches, posts, fishing spots or followers a screen shows. */
export enum OwnerType {
  user = 'user',
  fishingWater = 'fishing_water',
}
