import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { ImageService } from '@/data/services/images/ImageService';
import type { PostReference } from '@/data/services/posts/PostService';
import { PhotoUpload } from '@/scenes/shared/form/PhotoUpload';
import type { PostFormModels } from '../shared/form/PostFormModels';

export class EditPostWorker {
  private readonly postTask = TaskConfigurator.instance.postTask();
  private readonly photoUpload: PhotoUpload;

  constructor(private readonly post: PostReference) {
    this.photoUpload = new PhotoUpload(ImageService.Folder.posts, post.id);
  }

  async fetchDetails(): Promise<PostFormModels.Details> {
    const { images, description } = await this.postTask.fetchPost(this.post);
    return { images, description };
  }

  async updatePost(details: PostFormModels.Details): Promise<void> {
    await this.photoUpload.upload(details.images);
    await this.postTask.updatePost({ ...this.post, ...details });
  }
}
