import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { Image } from '@/data/models/Image';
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

  async updateUser(details: EditProfileModels.Details): Promise<void> {
    const activeAt = new Date();
    const { firstName, lastName, username, description, avatarImage, coverImage } = details;
    for (const image of [avatarImage, coverImage])
      if (image) await this.photoUpload.upload([image]);
    await this.userTask.updateUser({
      id: this.userId,
      firstName,
      lastName,
      username,
      description,
      avatarImage: this.stored('avatarImage', avatarImage),
      coverImage: this.stored('coverImage', coverImage),
      activeAt,
    });
  }

  /** Null takes a picture away; where there never was one, nothing is written. */
  private stored(name: EditProfileModels.ImageName, image: Image | undefined) {
    return image ?? (this.user[name] ? null : undefined);
  }
}
