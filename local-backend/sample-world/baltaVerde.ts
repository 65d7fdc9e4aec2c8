/*
 * Schedules everything that happens to one pond on a Story: its details, stands, posts and
 * reviews. The pond's own update and list entries go into a single story.at event, whose callback
 * runs only when the story is told, while stands, posts and reviews go through helpers that are
 * called right away and receive the story. Dates are counted back from the story's now, and ids
 * are derived from the water's id, so the sample data moves along with the day it is built for.
 * The weekly schedule is assembled here as well and becomes one field of the pond's update.
 */
import type { Fields, Write } from '../database/records';
import { derivedId } from '../derivedId';
import { personOf } from '../duties/people';
import { OTHERS } from './content/people';
import { REVIEWS_OF_BALTA_VERDE } from './content/reviewTexts';
import { BALTA_VERDE } from './content/waterTexts';
import { waterNamed } from './places';
import { speciesMap } from './reference';
import type { Story } from './Story';
import { addSpot, addWaterPost, review } from './works';

/** The pond that has everything a private water can have. */
export function tellOfBaltaVerde(story: Story): void {
  // The lookup goes by name, so the name in the text must match the one the places know. The
  // pond's own document is only updated below, not set; its id gives the path under which all list
  // entries are placed.
  const water = waterNamed(BALTA_VERDE.name);
  const path = `fishing_waters/${water.id}`;
  const { owner, services, contacts, regulations, inactivePeriods, stands } = BALTA_VERDE;
  const at = story.daysAgo(180, 10);

  // Turns plain fields into one set write per entry, under a list of that name below the pond. The
  // list name serves both as path segment and as input to the id, so renaming a list changes both.
  const entries = (list: string, entriesOfList: readonly Fields[]): Write[] =>
    entriesOfList.map((entry, index) => {
      // Within one list only the index differs between these inputs, so inserting or moving an
      // entry changes the ids of those after it.
      const uuid = derivedId(list, water.id, String(index));
      // Newest first, so the last in the list is the oldest.
      const createdAt = story.daysAgo(180 - entriesOfList.length + index, 10);
      // The entry is spread last, so a uuid, createdAt or updatedAt of its own would win over the
      // ones made here. For a list of three, the entries are dated 177, 178 and 179 days ago, all
      // later than the pond's update at 180 days.
      const fields = { uuid, createdAt, updatedAt: createdAt, ...entry };
      return { set: `${path}/${list}/${uuid}`, fields };
    });

  // The callback gets the records as they stand when the story reaches this moment, so personOf
  // sees what earlier events have written. Events of the same time keep the order in which they
  // were added, because toSorted is stable. For the inactive periods, daysAgo takes negative days
  // to reach the future: inDays 21 and days 3 give a start 21 days ahead and an end 24 days ahead,
  // both at noon.
  story.at(at, (records) => [
    {
      update: path,
      changes: {
        owner: personOf(records, owner),
        species: BALTA_VERDE.species.map((id) => speciesMap(story, id, at)),
        schedule: weeklySchedule(water.id, at),
      },
    },
    ...entries(
      'services',
      services.map(([name, description, price]) => ({ name, description, price })),
    ),
    ...entries(
      'contacts',
      contacts.map(([name, role, phoneNumber]) => ({ name, role, phoneNumber })),
    ),
    ...entries(
      'regulations',
      regulations.map(([title, url]) => ({ title, url })),
    ),
    ...entries(
      'inactive_periods',
      inactivePeriods.map(([inDays, days, description]) => ({
        startedAt: story.daysAgo(-inDays, 12),
        endedAt: story.daysAgo(-inDays - days, 12),
        description,
      })),
    ),
  ]);

  // Stands share the time of the pond's update and are told apart by number, which is their
  // zero-based position in the list. They have no author and no text.
  stands.forEach((name, number) =>
    addSpot(story, {
      author: null,
      number,
      at,
      name,
      text: null,
      pictures: [{ view: 'pond noon' }],
      water,
    }),
  );
  // Each further post is 25 days older: number 0 lies 20 days back, number 1 lies 45 days back, so
  // the list runs from newest to oldest.
  BALTA_VERDE.posts.forEach(({ text, picture }, number) =>
    addWaterPost(story, {
      author: owner,
      number,
      at: story.daysAgo(20 + number * 25, 11),
      text,
      pictures: [{ view: picture }],
      water,
    }),
  );
  // Takes every third person starting with the second: indexes 1, 4, 7 and so on, which are
  // pescar02, pescar05 and pescar08. With 40 people in OTHERS, the first 13 texts find an author,
  // and a later one would be skipped without an error. The reviews lie 4, 10, 16 days back, and
  // the index also serves as the minute, giving 20:00, 20:01, 20:02.
  REVIEWS_OF_BALTA_VERDE.forEach((text, index) => {
    const author = OTHERS[index * 3 + 1]?.uid;
    if (author) review(story, { water }, author, text, story.daysAgo(4 + index * 6, 20, index));
  });
}

/**
 * These strings become the field names of the schedule, and 'monday' is also compared literally
 * below, so the spelling matters in both places.
 */
const DAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/** Only the time of day counts, as it is in Romania in winter. */
function weeklySchedule(id: string, at: Date): Fields {
  // Romania is two hours ahead of UTC in winter, so 05:00Z and 19:00Z stand for 07:00 and 21:00
  // there. The date itself is arbitrary, but it has to lie in winter: in summer the same UTC times
  // would be 08:00 and 22:00.
  const [opening, closing] = [new Date('2024-01-01T05:00:00Z'), new Date('2024-01-01T19:00:00Z')];
  // The closed day keeps its entry, with null times and isAvailable false, so all seven days are
  // present in the result.
  const days = DAYS.map((day): [string, Fields] => [
    day,
    day === 'monday'
      ? { startedAt: null, endedAt: null, isAvailable: false }
      : { startedAt: opening, endedAt: closing, isAvailable: true },
  ]);
  const uuid = derivedId('schedule', id);
  // Object.fromEntries turns the pairs into seven fields, monday to sunday, that sit beside uuid
  // and the dates instead of in a nested object.
  return { uuid, createdAt: at, updatedAt: at, ...Object.fromEntries(days), isNonstop: false };
}
