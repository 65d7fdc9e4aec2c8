import { generateUuid } from '@/core/helpers/identifiers';
import type { Location } from './Location';

/** An uploaded picture, or one that was picked for upload. */
export class Image {
  uuid: string;
  /** Of a picked photo: when it was taken. */
  createdAt?: Date;
  updatedAt?: Date;
  /** The local file, until it is uploaded. */
  uri?: string;
  /** Where a picked photo was taken. */
  location?: Location;

  constructor(uuid?: string | null) {
    this.uuid = uuid ?? generateUuid();
  }
}
