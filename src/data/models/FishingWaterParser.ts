/*
 * Reads a fishing water and the records around it from raw data. A schedule is built up in steps,
 * from a single day to the week to the water that holds it, and these constants must stay in that
 * order because each table uses the earlier ones while the module loads. The outline and the name
 * on the map have no entry here: toFishingWater sets them, and FishingWater.update keeps them when
 * a document is merged in.
 */
import { Contact } from './Contact';
import { FishingWater } from './FishingWater';
import {
  parseBoolean,
  parseBounds,
  parseDate,
  parseImages,
  parseKind,
  parseLocation,
  parseNumberOrZero,
  parseString,
  parseStringArray,
  partParser,
  recordParser,
} from './ModelParser';
import { Regulation } from './Regulation';
import { parseReview } from './ReviewParser';
import { Schedule } from './Schedule';
import { Service } from './Service';
import { parseSpecies } from './SpeciesParser';
import { parseUser } from './UserParser';

/**
 * Gives undefined for a value that holds no day, which parseScheduleDay then replaces.
 */
const parseDay = recordParser(Schedule.Day, {
  startedAt: parseDate,
  endedAt: parseDate,
  isAvailable: parseBoolean,
});

/** A weekday that is missing is a closed one. */
const parseScheduleDay = (value: unknown) => parseDay(value) ?? new Schedule.Day();

/**
 * The weekdays use the wrapper and not parseDay, so a missing day becomes a Day with its defaults.
 */
const parseSchedule = recordParser(Schedule, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  monday: parseScheduleDay,
  tuesday: parseScheduleDay,
  wednesday: parseScheduleDay,
  thursday: parseScheduleDay,
  friday: parseScheduleDay,
  saturday: parseScheduleDay,
  sunday: parseScheduleDay,
  isNonstop: parseBoolean,
});

/**
 * Read on its own; the schedule's table has no entry for inactivities.
 */
export const parseScheduleInactivity = recordParser(Schedule.Inactivity, {
  uuid: parseString,
  startedAt: parseDate,
  endedAt: parseDate,
  description: parseString,
});

export const parseService = recordParser(Service, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  name: parseString,
  description: parseString,
  price: parseNumberOrZero,
});

export const parseContact = recordParser(Contact, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  name: parseString,
  role: parseString,
  phoneNumber: parseString,
});

export const parseRegulation = recordParser(Regulation, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  title: parseString,
  url: parseString,
});

// "countyIds" is left out: documents hold a list for queries, records from the map data a text.
export const parseFishingWater = partParser(FishingWater, {
  uuid: parseString,
  createdAt: parseDate,
  updatedAt: parseDate,
  name: parseString,
  description: parseString,
  type: parseKind(FishingWater.Type),
  bounds: parseBounds,
  center: parseLocation,
  followerCount: parseNumberOrZero,
  catchCount: parseNumberOrZero,
  fishingSpotCount: parseNumberOrZero,
  postCount: parseNumberOrZero,
  rating: parseNumberOrZero,
  reviewCount: parseNumberOrZero,
  isPrivate: parseBoolean,
  images: parseImages,
  searchWords: parseStringArray,
  owner: parseUser,
  species: parseSpecies,
  schedule: parseSchedule,
  lastReview: parseReview,
});
