import type { Image } from './Image';

export class Species {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  name?: string;
  binomialName?: string;
  /** Further names, separated by commas. */
  commonName?: string;
  image?: Image;

  /**
   * Pieces are not trimmed. The check for an empty text matters, as splitting one would give a
   * single empty name.
   */
  static commonNames({ commonName }: Species): string[] {
    return commonName ? commonName.split(',') : [];
  }
}
