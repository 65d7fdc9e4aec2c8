import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { ImageService } from '@/data/services/images/ImageService';
import type { PostReference } from '@/data/services/posts/PostService';
import { EditedItem } from '@/scenes/shared/form/EditedItem';
import type { PostFormModels } from '../shared/form/PostFormModels';

export class EditPostWorker {
  private readonly postTask = TaskConfigurator.instance.postTask();
  private readonly item: EditedItem<PostFormModels.Details>;

  constructor(private readonly post: PostReference) {
    this.item = new EditedItem(ImageService.Folder.posts, post.id);
  }

  async fetchDetails(): Promise<PostFormModels.Details> {
    const { images, description } = await this.postTask.fetchPost(this.post);
    const details = { images, description };
    this.item.open(details);
    return details;
  }

  async updatePost(details: PostFormModels.Details): Promise<void> {
    await this.postTask.updatePost(this.post, await this.item.send(details));
  }
}
