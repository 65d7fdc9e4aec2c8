import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { ImageService } from '@/data/services/images/ImageService';
import type { PostTaskModels } from '@/data/services/posts/PostTaskModels';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { PostFormModels } from '../shared/form/PostFormModels';

export class EditPostWorker {
  private readonly postTask = TaskConfigurator.instance.postTask();
  private readonly photoUpload: PhotoUpload;

  constructor(private readonly post: PostTaskModels.PostReference) {
    this.photoUpload = new PhotoUpload(ImageService.Folder.posts, post.id);
  }

  async fetchDetails(): Promise<PostFormModels.Details> {
    const { feed } = await this.postTask.fetchPost(this.post);
    return { images: feed.images, description: feed.description };
  }

  async updatePost(details: PostFormModels.Details): Promise<void> {
    await this.photoUpload.upload(details.images);
    await this.postTask.updatePost({ ...this.post, ...details });
  }
}
