import type { SceneRouter } from '@/navigation/SceneRouter';
import type { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { PhotoSlots } from '@/scenes/shared/form/PhotoSlots';
import { CatchFormInteractor } from '../shared/form/CatchFormInteractor';
import { CatchFormModels } from '../shared/form/CatchFormModels';
import { EditCatchLocalization } from './EditCatchLocalization';
import { EditCatchWorker } from './EditCatchWorker';

export class EditCatchInteractor extends CatchFormInteractor<CatchFormModels.Details> {
  protected readonly texts = EditCatchLocalization.form;
  readonly slots = new PhotoSlots(this, this.router);
  private readonly worker: EditCatchWorker;

  constructor(
    presenter: FormPresenter<CatchFormModels.Details>,
    router: SceneRouter,
    readonly itemId: string,
  ) {
    super(presenter, router, CatchFormModels.nothing());
    this.worker = new EditCatchWorker(itemId);
  }

  protected override fetchDetails() {
    return this.worker.fetchDetails();
  }

  protected override save(details: CatchFormModels.Details, isRetry: boolean) {
    return this.worker.updateCatch(details, isRetry);
  }
}
