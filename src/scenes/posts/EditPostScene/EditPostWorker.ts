import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { ImageService } from '@/data/services/images/ImageService';
import type { PostReference } from '@/data/services/posts/PostService';
import { FormItem } from '@/scenes/shared/form/FormItem';
import type { PostFormModels } from '../shared/form/PostFormModels';

export class EditPostWorker {
  private readonly postTask = TaskConfigurator.instance.postTask();
  private readonly item: FormItem<PostFormModels.Details>;

  constructor(private readonly post: PostReference) {
    this.item = new FormItem(ImageService.Folder.posts, post.id, {
      fetch: () => this.postTask.fetchPost(post),
      update: (edit) => this.postTask.updatePost(post, edit),
    });
  }

  async fetchDetails(): Promise<PostFormModels.Details> {
    const { images, description } = await this.postTask.fetchPost(this.post);
    const details = { images, description };
    this.item.open(details);
    return details;
  }

  updatePost(details: PostFormModels.Details, isRetry: boolean): Promise<void> {
    return this.item.save(details, isRetry);
  }
}
