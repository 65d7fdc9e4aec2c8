import sharp from 'sharp';
import type { RowChange } from '../database/tables';
import { InstantBackend } from '../InstantBackend';
import { resizedCopies } from '../pictures/resizePicture';
import { hashPassword } from '../protocols/accounts/passwords';
import { type Blobs, MemoryBlobs } from '../protocols/files/Blobs';
import type { Snapshot } from '../storage';
import { PEOPLE } from './content/people';
import {
  giveOthersTheirPoints,
  tellOfBlockedPeople,
  tellOfFish,
  tellOfFriendships,
  tellOfLikesAndComments,
  tellOfOthers,
  tellOfReviews,
} from './crowd';
import { tellOfAna, tellOfIonAndMihai } from './friends';
import { tellOfPeople } from './people';
import { drawMotif, type Motif } from './pictures/album';
import { tellOfPonds } from './ponds';
import { tellOfAnnouncements, tellOfReference } from './reference';
import { sayings } from './sayings';
import { tellOfSpots } from './spots';
import { Story } from './Story';
import { tellOfToday } from './today';

/** People, waters, catches and all that follows from them, up to this moment. */
export async function sampleWorld(now = new Date()): Promise<Snapshot> {
  const story = new Story(now);
  tellOfReference(story);
  tellOfAnnouncements(story);
  tellOfPeople(story);
  tellOfFish(story);
  tellOfPonds(story);
  const [newestCatchOfAna] = tellOfAna(story);
  const say = sayings();
  tellOfLikesAndComments(story, [...tellOfIonAndMihai(story, say), ...tellOfOthers(story, say)]);
  tellOfSpots(story);
  tellOfFriendships(story);
  tellOfReviews(story);
  tellOfBlockedPeople(story);
  if (newestCatchOfAna) tellOfToday(story, newestCatchOfAna);
  giveOthersTheirPoints(story);
  return worldOf(story, PEOPLE);
}

/** Nobody yet, and nothing but what the app itself needs. */
export async function emptyWorld(now = new Date()): Promise<Snapshot> {
  const story = new Story(now);
  tellOfReference(story);
  return worldOf(story, []);
}

async function worldOf(story: Story, people: typeof PEOPLE): Promise<Snapshot> {
  const blobs = new MemoryBlobs();
  // Other threads draw while this one writes.
  const files = hangPictures(story.pictures, blobs, story.now);
  const backend = new InstantBackend();
  openAccounts(backend, people);
  story.tell(backend);
  return { rows: [...backend.database.rows(), ...(await files)], blobs };
}

function openAccounts({ accounts }: InstantBackend, people: typeof PEOPLE): void {
  const passwordHash = hashPassword('parola1');
  for (const { uid, email, firstName, lastName } of people) {
    accounts.add({ uid, email, name: `${firstName} ${lastName}`, passwordHash });
  }
}

/** Each motif is drawn once, however often it was uploaded. */
async function hangPictures(
  pictures: ReadonlyMap<string, Motif>,
  blobs: Blobs,
  now: Date,
): Promise<RowChange[]> {
  const motifs = new Map([...pictures.values()].map((motif) => [JSON.stringify(motif), motif]));
  const prints = new Map(
    await Promise.all(
      [...motifs].map(async ([key, motif]) => [key, await print(motif, blobs)] as const),
    ),
  );
  return [...pictures].flatMap(([path, motif]) =>
    (prints.get(JSON.stringify(motif)) ?? []).map(({ suffix, ...file }): RowChange => {
      const location = `${path}${suffix}`;
      return ['files', location, { path: location, createdAt: now.getTime(), ...file }];
    }),
  );
}

/** As the app uploads them. */
const CACHING = 'private, max-age=31536000, immutable';

async function print(motif: Motif, blobs: Blobs) {
  const original = await sharp(Buffer.from(drawMotif(motif)))
    .jpeg({ quality: 84 })
    .toBuffer();
  const copies = (await resizedCopies(original)) ?? [];
  return [{ suffix: '', bytes: original, contentType: 'image/jpeg' }, ...copies].map(
    ({ suffix, bytes, contentType }) => ({
      suffix,
      contentType,
      cacheControl: CACHING,
      size: bytes.length,
      hash: blobs.write(bytes),
    }),
  );
}
