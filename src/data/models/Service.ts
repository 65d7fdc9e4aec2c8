/** Something that a fishing water offers for money. */
export class Service {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  name?: string;
  description?: string;
  /** In RON. */
  price = 0;
}
