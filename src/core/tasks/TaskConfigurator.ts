import { TaskEnvironment } from '@/core/TaskEnvironment';
import { AnnouncementTask } from '@/data/services/announcements/AnnouncementTask';
import { AuthenticationTask } from '@/data/services/authentication/AuthenticationTask';
import { CatchTask } from '@/data/services/catches/CatchTask';
import { CommentTask } from '@/data/services/comments/CommentTask';
import { CountyTask } from '@/data/services/counties/CountyTask';
import { FeedTask } from '@/data/services/feeds/FeedTask';
import { FishingSpotTask } from '@/data/services/fishingSpots/FishingSpotTask';
import { FishingWaterTask } from '@/data/services/fishingWaters/FishingWaterTask';
import { ImageTask } from '@/data/services/images/ImageTask';
import { LikeTask } from '@/data/services/likes/LikeTask';
import { NotificationTask } from '@/data/services/notifications/NotificationTask';
import { PostTask } from '@/data/services/posts/PostTask';
import { ReportTask } from '@/data/services/reports/ReportTask';
import { ReviewTask } from '@/data/services/reviews/ReviewTask';
import { SpeciesTask } from '@/data/services/species/SpeciesTask';
import { UserTask } from '@/data/services/users/UserTask';

/**
 * Makes the tasks through which screens reach the data. Each call makes a new one, so that no two
 * screens share cursors or listeners.
 */
export class TaskConfigurator {
  static readonly instance = new TaskConfigurator();

  /** Chosen once, at start-up. */
  environment = TaskEnvironment.memory;

  authenticationTask = () => new AuthenticationTask(this.environment);
  userTask = () => new UserTask(this.environment);
  feedTask = () => new FeedTask(this.environment);
  commentTask = () => new CommentTask(this.environment);
  reviewTask = () => new ReviewTask(this.environment);
  notificationTask = () => new NotificationTask(this.environment);
  reportTask = () => new ReportTask(this.environment);
  imageTask = () => new ImageTask(this.environment);
  likeTask = () => new LikeTask(this.environment);
  announcementTask = () => new AnnouncementTask(this.environment);
  catchTask = () => new CatchTask(this.environment);
  postTask = () => new PostTask(this.environment);
  fishingWaterTask = () => new FishingWaterTask(this.environment);
  fishingSpotTask = () => new FishingSpotTask(this.environment);
  speciesTask = () => new SpeciesTask(this.environment);
  countyTask = () => new CountyTask(this.environment);
}
