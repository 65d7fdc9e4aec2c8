import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Image } from '@/data/models/Image';
import { User } from '@/data/models/User';
import { ImageService } from '@/data/services/images/ImageService';
import type { Changes } from '@/data/services/shared/entries';
import { FormEdit } from '@/scenes/shared/form/FormEdit';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { EditProfileModels } from './EditProfileModels';

export class EditProfileWorker {
  private readonly userTask = TaskConfigurator.instance.userTask();
  private readonly edit = new FormEdit<EditProfileModels.Details>();
  private readonly photoUpload: PhotoUpload;

  constructor(private readonly userId: string) {
    this.photoUpload = new PhotoUpload(ImageService.Folder.users, userId);
  }

  /** The app knows its user: nothing has to be loaded. */
  fetchDetails(): Promise<EditProfileModels.Details> {
    const { firstName, lastName, username, email, description, avatarImage, coverImage } =
      User.currentUser ?? new User();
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

  async updateUser(details: EditProfileModels.Details, isRetry: boolean): Promise<void> {
    const { avatarImage, coverImage } = details;
    await this.photoUpload.upload([avatarImage, coverImage].filter((image) => image !== undefined));
    const changes = this.edit.send(details);
    let written = changes;
    await this.userTask.editUser(this.userId, (stored) => {
      if (isRetry) written = this.edit.withoutNewer(changes, stored);
      return { ...written, activeAt: new Date() };
    });
    this.showInApp(written);
  }

  /** Whoever opens the form again at once finds what was saved. */
  private showInApp(changes: Changes<EditProfileModels.Details>) {
    if (User.currentUser?.uuid !== this.userId) return;
    for (const [name, value] of Object.entries(changes)) {
      const stored = value instanceof Image ? new Image(value.uuid) : (value ?? undefined);
      Object.assign(User.currentUser, { [name]: stored });
    }
  }
}
