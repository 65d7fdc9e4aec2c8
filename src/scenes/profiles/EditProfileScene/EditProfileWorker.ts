import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';
import { ImageService } from '@/data/services/images/ImageService';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { EditProfileModels } from './EditProfileModels';

export class EditProfileWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly userId: string;
  private readonly photoUpload: PhotoUpload;

  /** As the user was when the form was opened. */
  constructor(private readonly user: User) {
    this.userId = user.uuid ?? '';
    this.photoUpload = new PhotoUpload(ImageService.Folder.users, this.userId);
  }

  /**
   * Writes only what the user has changed here: the rest may have been changed on another phone, or
   * by a form that was left while it was still saving.
   */
  async updateUser(details: EditProfileModels.Details): Promise<void> {
    const activeAt = new Date();
    const { user } = this;
    const { firstName, lastName, username, description, avatarImage, coverImage } = details;
    for (const image of [avatarImage, coverImage])
      if (image) await this.photoUpload.upload([image]);
    await this.userTask.updateUser({
      id: this.userId,
      firstName: ifChanged(firstName, user.firstName),
      lastName: ifChanged(lastName, user.lastName),
      username: ifChanged(username, user.username),
      description: ifChanged(description, user.description),
      // Null takes a picture away.
      avatarImage: ifChanged(avatarImage ?? null, user.avatarImage ?? null),
      coverImage: ifChanged(coverImage ?? null, user.coverImage ?? null),
      activeAt,
    });
  }
}

function ifChanged<Value>(value: Value, original: Value): Value | undefined {
  return value === original ? undefined : value;
}
