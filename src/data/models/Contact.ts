/** Whom to call about a fishing water. */
export class Contact {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  name?: string;
  role?: string;
  phoneNumber?: string;
}
