import { PONDS } from './content/pondTexts';
import { WATER_TEXTS } from './content/waterTexts';
import { ANNOUNCEMENTS, REPORT_REASONS } from './content/notices';
import { SPECIES } from './content/species';
import type { Fields, Write } from '../database/records';
import { derivedId } from '../derivedId';
import type { ViewName } from './pictures/album';
import { COUNTIES, type Water, WATERS } from './places';
import type { Story } from './Story';

/** What the app needs before anybody has signed up: species, waters, counties, report reasons. */
export function tellOfReference(story: Story): void {
  const at = story.daysAgo(400, 9);
  const documents = [
    ...speciesDocuments(story, at),
    ...countyDocuments(),
    ...WATERS.map((water) => waterDocument(story, water, at)),
    ...reasonDocuments(at),
  ];
  story.at(at, () => documents);
}

export function tellOfAnnouncements(story: Story): void {
  const at = story.daysAgo(400, 9);
  story.at(at, () => announcementDocuments(at));
}

/** As catches and waters name a species. */
export function speciesMap(story: Story, id: string, at: Date): Fields {
  const facts = SPECIES.find((species) => species.id === id);
  if (!facts) throw new Error(`No species ${id}`);
  const uuid = derivedId('species', id);
  const image = story.image('species', uuid, { species: facts.id }, at);
  return { uuid, name: facts.name, image };
}

function speciesDocuments(story: Story, at: Date): Write[] {
  return SPECIES.map(({ id, binomialName, commonName }) => {
    const map = speciesMap(story, id, at);
    const fields = { ...map, createdAt: at, updatedAt: at, binomialName, commonName };
    return { set: `species/${map.uuid}`, fields };
  });
}

function countyDocuments(): Write[] {
  return COUNTIES.map(({ id, ...facts }) => {
    const waters = WATERS.filter(({ countyIds }) => countyIds.includes(id));
    const privateCount = waters.filter(({ isPrivate }) => isPrivate).length;
    const counts = {
      fishingWatersCount: waters.length - privateCount,
      privateFishingWatersCount: privateCount,
    };
    return { set: `counties/${id}`, fields: { uuid: id, ...facts, ...counts } };
  });
}

function waterDocument(story: Story, water: Water, at: Date): Write {
  const { id, banks, ...facts } = water;
  const kind = kindOf(water);
  const views = VIEWS[kind];
  const first = WATERS.indexOf(water) % views.length;
  const images = [...views.slice(first), ...views.slice(0, first)]
    .slice(0, water.isPrivate ? 3 : 1)
    .map((view) => story.image('fishing_waters', id, { view }, at));
  const fields: Fields = {
    uuid: id,
    createdAt: at,
    updatedAt: at,
    ...facts,
    description: PONDS.find(({ name }) => name === water.name)?.description ?? WATER_TEXTS[kind],
    images,
    species: null,
    schedule: null,
    owner: null,
    followerCount: 0,
    catchCount: 0,
    postCount: 0,
    fishingSpotCount: 0,
    // Lists are in the order of the rating, so every water has one.
    rating: 0,
    reviewCount: 0,
    lastReview: null,
  };
  return { set: `fishing_waters/${id}`, fields };
}

const MOUNTAIN_COUNTIES = ['HR', 'NT', 'BV', 'HD', 'CS', 'VL', 'AG', 'SB', 'BN', 'MM', 'AB'];

function kindOf({ type, isPrivate, countyIds }: Water): keyof typeof WATER_TEXTS {
  if (isPrivate) return 'pond';
  if (type === 'river') return 'river';
  if (type === 'coastal_lake' || type === 'transitional_lake') return 'coastalLake';
  const isInMountains = COUNTIES.some(
    ({ id, abbreviation }) => countyIds.includes(id) && MOUNTAIN_COUNTIES.includes(abbreviation),
  );
  return isInMountains ? 'mountainLake' : 'lake';
}

const VIEWS: Record<keyof typeof WATER_TEXTS, readonly ViewName[]> = {
  pond: ['pond noon', 'morning pier', 'noon reeds', 'sunset angler', 'evening rods', 'dawn boat'],
  river: ['river plain', 'river hills', 'wide river'],
  coastalLake: ['sea lagoon', 'dawn boat'],
  mountainLake: ['mountain noon', 'mountain morning', 'mountain river'],
  lake: ['morning pier', 'noon reeds', 'autumn boat', 'fog pier', 'autumn reeds', 'sunset reeds'],
};

function announcementDocuments(at: Date): Write[] {
  return ANNOUNCEMENTS.map((announcement, index) => {
    const uuid = derivedId('announcement', announcement.title);
    const fields = { uuid, createdAt: at, updatedAt: at, index, ...announcement };
    return { set: `announcements/${uuid}`, fields };
  });
}

function reasonDocuments(at: Date): Write[] {
  return Object.entries(REPORT_REASONS).flatMap(([type, reasons]) =>
    reasons.map(([title, subtitle], index) => {
      const uuid = derivedId('reason', type, title);
      const fields = { uuid, createdAt: at, updatedAt: at, type, title, subtitle, index };
      return { set: `report_reasons/${type}/reasons/${uuid}`, fields };
    }),
  );
}
