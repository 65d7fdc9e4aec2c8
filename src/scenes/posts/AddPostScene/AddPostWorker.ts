import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import { ImageService } from '@/data/services/images/ImageService';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { AddPostModels } from './AddPostModels';

export class AddPostWorker {
  private readonly postTask = TaskConfigurator.instance.postTask();
  private readonly photoUpload: PhotoUpload;

  constructor(private readonly postId: string) {
    this.photoUpload = new PhotoUpload(ImageService.Folder.posts, postId);
  }

  async addPost(details: AddPostModels.Details): Promise<Feed> {
    await this.photoUpload.upload(details.images);
    const { feed } = await this.postTask.addPost({ feed: this.newPost(details) });
    return feed;
  }

  private newPost({ region: _region, ...details }: AddPostModels.Details): Feed {
    const now = new Date();
    return Object.assign(new Feed(), details, {
      uuid: this.postId,
      createdAt: now,
      updatedAt: now,
      type: Feed.Type.userPost,
      user: User.currentUser,
    });
  }
}
