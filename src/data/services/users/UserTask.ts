import { ExperienceService } from './ExperienceService';
import { UserService } from './UserService';

/** All that the app knows of people, with the history of their points. */
export class UserTask extends UserService {
  readonly experiences = new ExperienceService(this.environment).experiences;
}
