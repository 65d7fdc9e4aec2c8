import type { SceneTag } from '@/core/SceneTag';
import type { RouteParameters } from '@/navigation/RouteParameters';
import type { SceneRouter } from '@/navigation/SceneRouter';
import type { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import { PostFormInteractor } from '../shared/form/PostFormInteractor';
import { PostFormModels } from '../shared/form/PostFormModels';
import { EditPostLocalization } from './EditPostLocalization';
import { EditPostWorker } from './EditPostWorker';

export class EditPostInteractor extends PostFormInteractor<PostFormModels.Details> {
  protected readonly texts = EditPostLocalization.form;
  readonly itemId: string;
  readonly slots = new PhotoSlots(this, this.router);
  private readonly worker: EditPostWorker;

  constructor(
    presenter: FormPresenter<PostFormModels.Details>,
    router: SceneRouter,
    { postId, type }: RouteParameters[SceneTag.EditPostScene],
  ) {
    super(presenter, router, PostFormModels.nothing);
    this.itemId = postId;
    this.worker = new EditPostWorker({ id: postId, type });
  }

  protected override fetchDetails() {
    return this.worker.fetchDetails();
  }

  protected override save(details: PostFormModels.Details, isRetry: boolean) {
    return this.worker.updatePost(details, isRetry);
  }
}
