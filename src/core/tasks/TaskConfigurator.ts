import { TaskEnvironment } from '@/core/TaskEnvironment';
import { AnnouncementTask } from '@/data/services/announcements/AnnouncementTask';
import { AuthenticationTask } from '@/data/services/authentication/AuthenticationTask';
import { CommentTask } from '@/data/services/comments/CommentTask';
import { FeedTask } from '@/data/services/feeds/FeedTask';
import { ImageTask } from '@/data/services/images/ImageTask';
import { LikeTask } from '@/data/services/likes/LikeTask';
import { NotificationTask } from '@/data/services/notifications/NotificationTask';
import { ReportTask } from '@/data/services/reports/ReportTask';
import { ReviewTask } from '@/data/services/reviews/ReviewTask';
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
}
