import { parseExperience } from '@/data/models/ExperienceParser';
import { BaseService } from '../shared/BaseService';
import { Collection } from '../shared/Collection';
import { LiveList } from '../shared/LiveList';

/** The history of a user's points. */
export class ExperienceService extends BaseService {
  protected readonly name = 'ExperienceService';

  readonly experiences = new LiveList(
    this,
    'Experiences',
    parseExperience,
    ({ userId }: { userId: string }) => ({
      collection: `${Collection.users}/${userId}/${Collection.experiences}`,
    }),
  );
}
