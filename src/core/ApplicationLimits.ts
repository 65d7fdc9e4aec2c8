import type { Region } from '@/data/models/Region';

/** The numbers that shape the screens. */
export namespace ApplicationLimits {
  /** In UTF-16 units, as text fields count. */
  export const CharacterCount = {
    User: {
      firstName: 30,
      lastName: 30,
      email: 100,
      username: 50,
      description: 1024,
      minimumPassword: 6,
      maximumPassword: 1024,
      minimumConfirmPassword: 6,
      maximumConfirmPassword: 1024,
    },
    // A description longer than `maximumDescription` is folded to `trimDescription`.
    CatchDetails: { description: 1024, maximumDescription: 200, trimDescription: 100 },
    PostDetails: { description: 1024, maximumDescription: 200, trimDescription: 100 },
    FishingSpot: { name: 1024, description: 1024 },
    Review: { description: 1024 },
    Comment: { text: 10_000 },
    UserProfile: { maximumDescription: 200, trimDescription: 100 },
  } as const;

  /** Items on one page of a list. */
  export const PaginationLimit = {
    feeds: 10,
    chooseFishingWater: 20,
    comments: 10,
    reviews: 10,
    fishingWaters: 10,
    searchFishingWaters: 10,
    searchUsers: 10,
    catches: 10,
    fishingSpots: 10,
    services: 10,
    contacts: 10,
    regulations: 10,
    inactivePeriods: 10,
    notifications: 20,
    reportReasons: 20,
    following: 20,
    followers: 20,
    blockedUsers: 20,
    activeUsers: 20,
    likes: 20,
    userProfileFeeds: 5,
    experiences: 20,
  } as const;

  const romania = {
    northEast: { latitude: 48.32110382457018, longitude: 29.970703124999996 },
    southWest: { latitude: 43.558003182460084, longitude: 19.92919921875 },
  };

  const romaniaRegion: Region = {
    latitude: (romania.northEast.latitude + romania.southWest.latitude) / 2,
    longitude: (romania.northEast.longitude + romania.southWest.longitude) / 2,
    latitudeDelta: romania.northEast.latitude - romania.southWest.latitude,
    longitudeDelta: romania.northEast.longitude - romania.southWest.longitude,
  };

  /** Positions and deltas in degrees, distances in kilometres. */
  export const Map = {
    defaultRegion: romaniaRegion,
    defaultLatitudeDelta: 0.01,
    defaultLongitudeDelta: 0.01,
    /** How near a fishing water must be to be proposed for a place. */
    recommendedDistance: 0.3,
    defaultRadiusInKilometers: 2,
  } as const;

  export const Units = { kg: 'kg', cm: 'cm', ron: 'RON' } as const;

  export namespace Storage.Image {
    /** The backend keeps a copy of each picture in every size; the original has no suffix. */
    export enum Size {
      size200 = '200x200',
      size400 = '400x400',
      size600 = '600x600',
      size1024 = '1024x1024',
      size2048 = '2048x2048',
      sizeOriginal = '',
    }
  }

  export const PhotoLibraryImage = { quality: 0.7 } as const;
  export const CameraImage = { quality: 0.7 } as const;
}
