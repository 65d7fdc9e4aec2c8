import type { TaskEnvironment } from '@/core/TaskEnvironment';
import type { Experience } from '@/data/models/Experience';
import type { ListCallbacks } from '../shared/ListChanges';
import { ExperienceService } from './ExperienceService';
import { UserService } from './UserService';
import type { UserTaskModels } from './UserTaskModels';

/** All that the app knows of people, with the history of their points. */
export class UserTask extends UserService {
  private readonly experienceService: ExperienceService;

  constructor(environment: TaskEnvironment) {
    super(environment);
    this.experienceService = new ExperienceService(environment);
  }

  fetchExperiences(
    request: UserTaskModels.FetchExperiences.Request,
    callbacks: ListCallbacks<Experience>,
  ): void {
    this.experienceService.fetchExperiences(request, callbacks);
  }

  resetFetchExperiences(): void {
    this.experienceService.resetFetchExperiences();
  }

  observeExperiences(
    request: UserTaskModels.ObserveExperiences.Request,
    callbacks: ListCallbacks<Experience>,
  ): void {
    this.experienceService.observeExperiences(request, callbacks);
  }

  stopObserveExperiences(): void {
    this.experienceService.stopObserveExperiences();
  }
}
