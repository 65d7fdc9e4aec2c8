import { once } from '@/core/helpers/once';
import { SessionManager } from '@/core/managers/SessionManager';
import type { SceneRouter } from '@/navigation/SceneRouter';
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
   * form is left meanwhile, so it also tells of what was saved.
   */
  protected abstract save(details: Details): Promise<void>;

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
    // Whoever picks a photo and saves at once wants to have it in there.
    const finishDetails = once(async () => {
      await this.router.picking;
      return this.details;
    });
    void this.work.do(
      async () => {
        await this.work.save(this.itemId, async () => this.save(await finishDetails()));
        return () => this.router.dismissScene();
      },
      (isSaving) => this.presenter.presentSaving(isSaving),
    );
  }
}
