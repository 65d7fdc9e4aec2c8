import { subDays, subSeconds } from 'date-fns';
import type { Fields, Records, Write } from '../database/records';
import { derivedId } from '../derivedId';
import type { InstantBackend } from '../InstantBackend';
import type { Motif } from './pictures/album';

type Happening = (records: Records) => Write[];

/** What has happened in the sample world, told in the order in which it happened. */
export class Story {
  private readonly events: { at: Date; happens: Happening }[] = [];
  /** What hangs where: the path of each uploaded picture. */
  readonly pictures = new Map<string, Motif>();

  constructor(readonly now: Date) {}

  minutesAgo(minutes: number): Date {
    return subSeconds(this.now, minutes * 60);
  }

  /** On an earlier day, by the clock. */
  daysAgo(days: number, hour: number, minute = 0): Date {
    const date = subDays(this.now, days);
    date.setHours(hour, minute, 0, 0);
    return date;
  }

  at(at: Date, happens: Happening): void {
    this.events.push({ at, happens });
  }

  /** As documents hold their pictures. */
  images(
    folder: string,
    owner: string,
    motifs: readonly Motif[],
    createdAt: Date,
  ): Fields[] | null {
    const images = motifs.map((motif) => this.image(folder, owner, motif, createdAt));
    return images.length > 0 ? images : null;
  }

  /** The image as documents name it, after its picture was uploaded for them. */
  image(folder: string, owner: string, motif: Motif, createdAt: Date): Fields {
    const uuid = derivedId('image', folder, owner, JSON.stringify(motif));
    this.pictures.set(`${folder}/${owner}/images/${uuid}/${uuid}`, motif);
    return { uuid, createdAt, updatedAt: createdAt };
  }

  /** Everything follows from the backend's own duties, as it would have at the time. */
  tell(backend: InstantBackend): void {
    const inOrder = this.events.toSorted((a, b) => a.at.getTime() - b.at.getTime());
    for (const { at, happens } of inOrder) backend.write(happens(backend.records), at);
  }
}
