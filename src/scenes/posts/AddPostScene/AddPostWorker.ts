import { fill } from '@/core/helpers/fill';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { ImageService } from '@/data/services/images/ImageService';
import { FormItem } from '@/scenes/shared/form/FormItem';
import { NewItem } from '@/scenes/shared/form/NewItem';
import type { AddPostModels } from './AddPostModels';

export class AddPostWorker {
  private readonly postTask = TaskConfigurator.instance.postTask();
  private readonly newItem: NewItem;
  private readonly item: FormItem<AddPostModels.Details>;

  constructor(postId: string) {
    const post = { id: postId, type: Feed.Type.userPost };
    this.newItem = new NewItem(postId);
    this.item = new FormItem(ImageService.Folder.posts, postId, {
      fetch: () => this.postTask.fetchPost(post),
      update: (edit) => this.postTask.updatePost(post, edit),
      add: (details) => this.postTask.addPost(this.newPost(details)),
    });
  }

  async addPost(details: AddPostModels.Details, isRetry: boolean): Promise<Feed> {
    await this.item.save(details, isRetry);
    return this.newPost(details);
  }

  private newPost({ region: _region, ...details }: AddPostModels.Details): Feed {
    return fill(new Feed(), {
      ...details,
      ...this.newItem.fields(),
      type: Feed.Type.userPost,
    });
  }
}
