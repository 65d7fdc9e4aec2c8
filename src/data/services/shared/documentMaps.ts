import { isEmpty } from '@/core/helpers/equality';
import type { Bounds } from '@/data/models/Bounds';
import type { Feed } from '@/data/models/Feed';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Image } from '@/data/models/Image';
import type { Location } from '@/data/models/Location';
import type { User } from '@/data/models/User';
import { GeoPoint, Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields } from '@/platform/cloud/documents.types';
import type { Changes, Entries, FieldsOf } from './entries';

// How records are written inside of other documents. What a record lacks is written as null.

export function timestamp(date: Date | null | undefined): Timestamp | null {
  return date ? Timestamp.fromDate(date) : null;
}

function geopoint(location: Location | null | undefined): GeoPoint | null {
  return location ? new GeoPoint(location.latitude, location.longitude) : null;
}

export function imageDocument(image: Image | null | undefined): DocumentFields | null {
  if (!image) return null;
  return {
    uuid: image.uuid,
    createdAt: timestamp(image.createdAt),
    updatedAt: timestamp(image.updatedAt),
  };
}

export function imagesArray(images: Image[] | null | undefined): DocumentFields[] | null {
  if (isEmpty(images)) return null;
  return images.map(imageDocument).filter((image) => image !== null);
}

export function userDocument(user: User | null | undefined): DocumentFields | null {
  if (!user) return null;
  return {
    uuid: user.uuid ?? null,
    firstName: user.firstName ?? null,
    lastName: user.lastName ?? null,
    username: user.username ?? null,
    avatarImage: imageDocument(user.avatarImage),
  };
}

interface Written {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  user?: User;
}

/** What everything begins with that somebody writes. */
export function writtenFields({ uuid, createdAt, updatedAt, user }: Written): DocumentFields {
  return {
    uuid: uuid ?? null,
    createdAt: timestamp(createdAt),
    updatedAt: timestamp(updatedAt),
    user: userDocument(user),
  };
}

/** Where it was. Only the form in which something is new asks that. */
export type PlaceEntries = Entries<Feed, 'location' | 'isLocationVisible' | 'fishingWater'>;

export function placeFields(place: Changes<PlaceEntries>): FieldsOf<PlaceEntries> {
  return {
    location: geopoint(place.location),
    isLocationVisible: place.isLocationVisible ?? false,
    fishingWater: fishingWaterDocument(place.fishingWater),
  };
}

/** Who follows or is blocked, and since when. */
export function relationDocument(user: User): DocumentFields {
  const now = Timestamp.now();
  return { ...userDocument(user), createdAt: now, updatedAt: now };
}

function fishingWaterDocument(water: FishingWater | null | undefined): DocumentFields | null {
  if (!water) return null;
  return {
    uuid: water.uuid ?? null,
    name: water.name ?? null,
    bounds: boundsDocument(water.bounds),
    isPrivate: water.isPrivate,
  };
}

function boundsDocument(bounds: Bounds | undefined): DocumentFields | null {
  const northEast = geopoint(bounds?.northEast);
  const southWest = geopoint(bounds?.southWest);
  return northEast && southWest ? { northEast, southWest } : null;
}

/** Names the item that a like or comment belongs to. */
export function feedDocument(feed: Feed | null | undefined): DocumentFields | null {
  if (!feed) return null;
  return { uuid: feed.uuid ?? null, type: feed.type ?? null };
}
