import { Contact } from './Contact';
import { FishingWater } from './FishingWater';
import { ModelParser } from './ModelParser';
import { parseList, recordReader } from './readers';
import { Regulation } from './Regulation';
import { ReviewParser } from './ReviewParser';
import { Schedule } from './Schedule';
import { Service } from './Service';
import { SpeciesParser } from './SpeciesParser';
import { UserParser } from './UserParser';

const model = new ModelParser();

const readDay = recordReader(Schedule.Day, {
  startedAt: model.parseDate,
  endedAt: model.parseDate,
  isAvailable: model.parseBoolean,
});

/** A weekday that is missing is a closed one. */
const readScheduleDay = (value: unknown) => readDay(value) ?? new Schedule.Day();

const readSchedule = recordReader(Schedule, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  monday: readScheduleDay,
  tuesday: readScheduleDay,
  wednesday: readScheduleDay,
  thursday: readScheduleDay,
  friday: readScheduleDay,
  saturday: readScheduleDay,
  sunday: readScheduleDay,
  isNonstop: model.parseBoolean,
});

const readInactivity = recordReader(Schedule.Inactivity, {
  uuid: model.parseString,
  startedAt: model.parseDate,
  endedAt: model.parseDate,
  description: model.parseString,
});

const readService = recordReader(Service, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  name: model.parseString,
  description: model.parseString,
  price: model.parseNumber,
});

const readContact = recordReader(Contact, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  name: model.parseString,
  role: model.parseString,
  phoneNumber: model.parseString,
});

const readRegulation = recordReader(Regulation, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  title: model.parseString,
  url: model.parseString,
});

// "countyIds" is left out: documents hold a list for queries, records from the map data a text.
const readFishingWater = recordReader(FishingWater, {
  uuid: model.parseString,
  createdAt: model.parseDate,
  updatedAt: model.parseDate,
  name: model.parseString,
  description: model.parseString,
  type: model.parseKind(FishingWater.Type),
  bounds: model.parseBounds,
  center: model.parseLocation,
  followerCount: model.parseNumber,
  catchCount: model.parseNumber,
  fishingSpotCount: model.parseNumber,
  postCount: model.parseNumber,
  rating: model.parseNumber,
  reviewCount: model.parseNumber,
  isPrivate: model.parseBoolean,
  images: model.parseImages,
  searchWords: model.parseStringArray,
  owner: new UserParser().parseUser,
  species: new SpeciesParser().parseSpecies,
  schedule: readSchedule,
  lastReview: new ReviewParser().parseReview,
});

export class FishingWaterParser {
  readonly parseFishingWater = readFishingWater;
  readonly parseFishingWaters = (list: unknown): FishingWater[] =>
    parseList(list, readFishingWater);
  readonly parseService = readService;
  readonly parseContact = readContact;
  readonly parseRegulation = readRegulation;
  readonly parseScheduleInactivity = readInactivity;
}
