import { SessionManager } from '@/core/managers/SessionManager';
import { OperationError } from '@/core/OperationError';
import type { Image } from '@/data/models/Image';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { fileToSend } from '@/platform/photos/photoCopies';
import { showErrorAlert } from '@/ui/shared/alerts/showErrorAlert';
import type { PendingSave } from '../PendingSave';
import { SceneInteractor } from '../SceneInteractor';
import { SecondTry } from '../SecondTry';
import { Work } from '../Work';
import type { FormPresenter } from './FormPresenter';
import { hasSameDetails } from './hasSameDetails';

/** The logic of a form: it holds what was entered, says what is missing, and saves the rest. */
export abstract class FormInteractor<Details extends object> extends SceneInteractor<
  FormPresenter<Details>
> {
  /**
   * As they were before the user changed them. Absent in a form for something new, and once a save
   * has begun: after a failure nobody knows what is stored.
   */
  private originalDetails: Details | undefined;
  protected readonly work = new Work(this.router);
  private readonly secondTry = new SecondTry(this.lifetime);
  /** Done once its copy was made, or couldn't be. */
  private readonly readings = new Map<Image, Promise<void>>();
  /** Photos that can't be read, and how the form does without each. */
  private readonly unreadable = new Map<Image, () => void>();
  /** Why one of them is missing, since Save was pressed. */
  private refusal: OperationError | undefined;
  /** Of what the form writes. Chosen once: what arrives of a failed attempt belongs to the same. */
  abstract readonly itemId: string;

  constructor(
    presenter: FormPresenter<Details>,
    router: SceneRouter,
    /** As they are now. A change makes new ones: what is being saved stays as it was. */
    public details: Details,
  ) {
    super(presenter, router);
  }

  /** For a form that edits what is there already. */
  protected fetchDetails?(): Promise<Details>;

  /** The first thing that is missing or wrong, in words for above the button. */
  protected missingText?(details: Details): string | undefined;

  protected isComplete(details: Details): boolean {
    return this.missingText?.(details) === undefined;
  }

  /**
   * A second press after a failure has to write the same document. It goes on to its end when the
   * form is left meanwhile, so it also tells of what was saved. A retry is made without the user:
   * it writes over nothing that was changed since.
   */
  protected abstract save(details: Details, isRetry: boolean): Promise<void>;

  override shouldSetupScene() {
    this.load();
  }

  private load() {
    const fetchDetails = this.fetchDetails?.bind(this);
    if (!fetchDetails) return this.presentDetails();
    // What was saved in an earlier form belongs to what there is to edit.
    const fetching = SessionManager.instance.finishSaves(this).then(fetchDetails);
    void this.work.do(
      async () => {
        const details = await fetching.catch((error: unknown) => {
          this.secondTry.wait(() => this.loadAgain());
          throw error;
        });
        return () => {
          this.originalDetails = details;
          this.change(details);
        };
      },
      (isLoading) => this.presenter.presentLoading(isLoading),
    );
  }

  /** The alert, which is no longer true, is all that shows. */
  private loadAgain() {
    this.router.dismissActionAlertScene();
    this.load();
  }

  /** By the user. While the form saves it takes no changes, also from screens it had opened. */
  change(changes: Partial<Details>) {
    if (!this.work.isBusy) this.learn(changes);
  }

  /** For a row that shows one detail. */
  shouldUpdate<Name extends keyof Details>(name: Name, value: Details[Name]) {
    this.change({ ...this.details, [name]: value });
  }

  /** What the app has found out by itself: it belongs to what is being saved. */
  learn(changes: Partial<Details>) {
    this.details = { ...this.details, ...changes };
    this.presentDetails();
  }

  readonly tellOfMissingPhotos = () => this.refuse(OperationError.noDataAvailable);

  /** A photo shows as soon as it is picked. If it then can't be read, the form has to do without it. */
  checkPhoto(photo: Image, onRefuse: () => void) {
    const reading = fileToSend(photo.uri ?? '').then(
      () => {},
      (error: unknown) => {
        this.unreadable.set(photo, onRefuse);
        if (!this.holds(photo)) return;
        // In its place may come back one that was found unreadable meanwhile.
        for (const [held, leave] of [...this.unreadable].reverse()) if (this.holds(held)) leave();
        this.refuse(OperationError.fromError(error));
      },
    );
    this.readings.set(photo, reading);
  }

  private refuse(refusal: OperationError) {
    this.refusal = refusal;
    // Otherwise the save tells it.
    if (!this.work.isBusy) showErrorAlert(this.router, refusal);
  }

  /** The user may have removed it again. */
  private holds(photo: Image): boolean {
    const values: unknown[] = Object.values(this.details);
    return values.flat().includes(photo);
  }

  private presentDetails() {
    this.presenter.presentDetails(this.details);
    this.presenter.presentSaveState(!this.canSave(), this.missingText?.(this.details));
  }

  /** Something new is always a change. */
  protected isChanged(): boolean {
    const { details, originalDetails } = this;
    return !originalDetails || !hasSameDetails(details, originalDetails);
  }

  private canSave(): boolean {
    return this.isChanged() && this.isComplete(this.details);
  }

  shouldSave() {
    if (!this.canSave()) return;
    this.originalDetails = undefined;
    this.refusal = undefined;
    let details: Details | undefined;
    void this.work.do(
      async () => {
        await this.work.save(this.itemId, async (save) => {
          details ??= await this.finishDetails(save);
          await this.save(details, save.isRetry);
        });
        return () => this.router.dismissScene();
      },
      (isSaving) => this.presenter.presentSaving(isSaving),
    );
  }

  /** Whoever picks a photo and saves at once wants to have it in there. */
  private async finishDetails(save: PendingSave): Promise<Details> {
    await this.router.picking;
    for (const [photo, reading] of this.readings) if (this.holds(photo)) await reading;
    const { details, refusal } = this;
    if (!refusal) return details;
    // Who is still here can choose another photo. For anybody else the rest is saved, if it will do.
    if (!this.lifetime.hasEnded || !this.isComplete(details)) throw refusal;
    save.tell(refusal);
    return details;
  }
}
