/** A page with rules of a fishing water. */
export class Regulation {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  title?: string;
  url?: string;
}
