import { fill } from '@/core/helpers/fill';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { ImageService } from '@/data/services/images/ImageService';
import { NewItem } from '@/scenes/shared/form/NewItem';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { AddPostModels } from './AddPostModels';

export class AddPostWorker {
  private readonly postTask = TaskConfigurator.instance.postTask();
  private readonly photoUpload: PhotoUpload;
  private readonly item: NewItem;

  constructor(postId: string) {
    this.item = new NewItem(postId);
    this.photoUpload = new PhotoUpload(ImageService.Folder.posts, postId);
  }

  async addPost(details: AddPostModels.Details): Promise<Feed> {
    await this.photoUpload.upload(details.images);
    return this.postTask.addPost(this.newPost(details));
  }

  private newPost({ region: _region, ...details }: AddPostModels.Details): Feed {
    return fill(new Feed(), {
      ...details,
      ...this.item.fields(),
      type: Feed.Type.userPost,
    });
  }
}
