import type { Fields, Write } from '../database/records';
import { derivedId } from '../derivedId';
import { personOf } from '../duties/people';
import { OTHERS } from './content/people';
import { BALTA_VERDE, DAYS, PONDS, type PondText } from './content/pondTexts';
import { REVIEWS_OF_BALTA_VERDE } from './content/reviewTexts';
import { waterNamed } from './places';
import { speciesMap } from './reference';
import type { Story } from './Story';
import { addSpot, addWaterPost, review } from './works';

export function tellOfPonds(story: Story): void {
  PONDS.forEach((pond) => tellOfPond(story, pond));
  REVIEWS_OF_BALTA_VERDE.forEach((text, index) => {
    const author = OTHERS[index * 3 + 1]?.uid;
    const water = waterNamed(BALTA_VERDE.name);
    if (author) review(story, { water }, author, text, story.daysAgo(4 + index * 6, 20, index));
  });
}

function tellOfPond(story: Story, pond: PondText): void {
  const water = waterNamed(pond.name);
  const path = `fishing_waters/${water.id}`;
  const at = story.daysAgo(180, 10);

  const entries = (list: string, entriesOfList: readonly Fields[]): Write[] =>
    entriesOfList.map((entry, index) => {
      const uuid = derivedId(list, water.id, String(index));
      // Newest first, so the last in the list is the oldest.
      const createdAt = story.daysAgo(180 - entriesOfList.length + index, 10);
      const fields = { uuid, createdAt, updatedAt: createdAt, ...entry };
      return { set: `${path}/${list}/${uuid}`, fields };
    });

  story.at(at, (records) => [
    {
      update: path,
      changes: {
        owner: personOf(records, pond.owner),
        species: pond.species.map((id) => speciesMap(story, id, at)),
        schedule: weeklySchedule(water.id, pond.hours, at),
      },
    },
    ...entries(
      'services',
      pond.services.map(([name, description, price]) => ({ name, description, price })),
    ),
    ...entries(
      'contacts',
      pond.contacts.map(([name, role, phoneNumber]) => ({ name, role, phoneNumber })),
    ),
    ...entries(
      'regulations',
      pond.regulations.map(([title, url]) => ({ title, url })),
    ),
    ...entries(
      'inactive_periods',
      pond.inactivePeriods.map(([inDays, days, description]) => ({
        startedAt: story.daysAgo(-inDays, 12),
        endedAt: story.daysAgo(-inDays - days, 12),
        description,
      })),
    ),
  ]);

  pond.stands.forEach((name, number) =>
    addSpot(story, {
      author: null,
      number,
      at,
      name,
      text: null,
      pictures: [{ view: 'pond noon' }],
      water,
      location: water.banks[number]?.start,
    }),
  );
  pond.posts.forEach(({ text, picture }, number) =>
    addWaterPost(story, {
      author: pond.owner,
      number,
      at: story.daysAgo(20 + number * 25, 11),
      text,
      pictures: [{ view: picture }],
      water,
    }),
  );
}

/** Only the time of day counts, as it is in Romania in winter. */
function weeklySchedule(id: string, hours: PondText['hours'], at: Date): Fields {
  const timeAt = (hour: number) => new Date(Date.UTC(2024, 0, 1, hour - 2));
  const days = DAYS.map((day): [string, Fields] => [
    day,
    hours && !hours.closed.includes(day)
      ? { startedAt: timeAt(hours.from), endedAt: timeAt(hours.to), isAvailable: true }
      : { startedAt: null, endedAt: null, isAvailable: false },
  ]);
  const uuid = derivedId('schedule', id);
  const isNonstop = hours === null;
  return { uuid, createdAt: at, updatedAt: at, ...Object.fromEntries(days), isNonstop };
}
