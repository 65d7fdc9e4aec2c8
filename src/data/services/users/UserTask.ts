import { ExperienceService } from './ExperienceService';
import { UserService } from './UserService';

/** All that the app knows of people, with the history of their points. */
export class UserTask extends UserService {
  private readonly experienceService = new ExperienceService(this.environment);

  readonly fetchExperiences = this.experienceService.fetchExperiences;
  readonly resetFetchExperiences = this.experienceService.resetFetchExperiences;
  readonly observeExperiences = this.experienceService.observeExperiences;
  readonly stopObserveExperiences = this.experienceService.stopObserveExperiences;
}
