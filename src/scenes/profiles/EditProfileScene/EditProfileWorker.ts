import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { User } from '@/data/models/User';
import { ImageService } from '@/data/services/images/ImageService';
import { FormEdit } from '@/scenes/shared/form/FormEdit';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { EditProfileModels } from './EditProfileModels';

export class EditProfileWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly edit = new FormEdit<EditProfileModels.Details>();
  private readonly userId: string;
  private readonly photoUpload: PhotoUpload;

  constructor(private readonly user: User) {
    this.userId = user.uuid ?? '';
    this.photoUpload = new PhotoUpload(ImageService.Folder.users, this.userId);
  }

  /** The app knows its user: nothing has to be loaded. */
  fetchDetails(): Promise<EditProfileModels.Details> {
    const { firstName, lastName, username, email, description, avatarImage, coverImage } =
      this.user;
    const details = {
      firstName,
      lastName,
      username,
      email,
      description,
      avatarImage,
      coverImage,
    };
    this.edit.open(details);
    return Promise.resolve(details);
  }

  async updateUser(details: EditProfileModels.Details): Promise<void> {
    const activeAt = new Date();
    for (const image of [details.avatarImage, details.coverImage])
      if (image) await this.photoUpload.upload([image]);
    await this.userTask.updateUser({ id: this.userId, ...this.edit.send(details), activeAt });
  }
}
