import { User } from '@/data/models/User';

/**
 * What everything new begins with. Its author is whoever has opened the form: until the photos have
 * arrived, somebody else may have signed in.
 */
export class NewItem {
  private readonly user = User.currentUser;

  constructor(private readonly uuid: string) {}

  fields() {
    const now = new Date();
    return { uuid: this.uuid, createdAt: now, updatedAt: now, user: this.user };
  }
}
