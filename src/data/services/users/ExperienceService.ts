import { Collection } from '@/core/schema/Collection';
import type { Experience } from '@/data/models/Experience';
import { ExperienceParser } from '@/data/models/ExperienceParser';
import { CloudService } from '../shared/CloudService';
import type { ListCallbacks } from '../shared/ListChanges';
import { LivePages } from '../shared/LivePages';
import { UpdatesListener } from '../shared/UpdatesListener';
import type { UserTaskModels } from './UserTaskModels';

const { parseExperience } = new ExperienceParser();

export class ExperienceService extends CloudService {
  protected readonly name = 'ExperienceService';

  private readonly experiences = new LivePages(this, 'fetchExperiences', parseExperience);
  private readonly newExperiences = new UpdatesListener(
    this,
    'observeExperiences',
    parseExperience,
  );

  fetchExperiences(
    { userId, date, limit }: UserTaskModels.FetchExperiences.Request,
    callbacks: ListCallbacks<Experience>,
  ): void {
    this.experiences.fetchPage({ collection: experiencesOf(userId), date, limit }, callbacks);
  }

  resetFetchExperiences(): void {
    this.experiences.reset();
  }

  observeExperiences(
    { userId, date }: UserTaskModels.ObserveExperiences.Request,
    callbacks: ListCallbacks<Experience>,
  ): void {
    this.newExperiences.observe({ collection: experiencesOf(userId), date }, callbacks);
  }

  stopObserveExperiences(): void {
    this.newExperiences.stop();
  }
}

function experiencesOf(userId: string): string {
  return `${Collection.users}/${userId}/${Collection.experiences}`;
}
