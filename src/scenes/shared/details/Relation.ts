import { once } from '@/core/helpers/once';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { SecondLook } from '@/scenes/shared/SecondLook';
import { Work } from '@/scenes/shared/Work';
import { askToConfirm } from '@/ui/shared/alerts/askToConfirm';

/** Of all pages that are open: the same one may be there more than once. */
const openRelations = new Set<Relation>();

/** Whether the user follows what a page is about, or has blocked them. */
export class Relation {
  exists = false;
  isChanging = false;
  private readonly work: Work;
  private readonly secondLook: SecondLook<boolean>;

  constructor(
    private readonly router: SceneRouter,
    private readonly kind: Relation.Kind,
    private readonly onChange: () => void,
  ) {
    this.work = new Work(router);
    this.secondLook = new SecondLook(
      router.lifetime,
      () => kind.fetchExists(),
      (exists) => this.learn(exists),
    );
  }

  /** The page waits for it: who follows is never asked to. */
  readonly find = once(async () => {
    openRelations.add(this);
    this.router.lifetime.add(() => openRelations.delete(this));
    this.exists = await this.kind.fetchExists();
  });

  shouldChange() {
    const { beginQuestion, endQuestion } = this.kind;
    const isWanted = !this.exists;
    const question = isWanted ? beginQuestion : endQuestion;
    if (question) askToConfirm(this.router, question, () => void this.change(isWanted));
    else void this.change(isWanted);
  }

  private async change(isWanted: boolean): Promise<void> {
    // Found out while the user was asked.
    if (this.exists === isWanted) return;
    await this.work.do(
      () =>
        this.work.save(
          this.kind.name,
          () => this.write(isWanted),
          () => this.tellPages((page) => page.secondLook.wait()),
        ),
      (isChanging) => {
        this.isChanging = isChanging;
        this.onChange();
      },
    );
  }

  private async write(isWanted: boolean): Promise<void> {
    await (isWanted ? this.kind.begin() : this.kind.end());
    this.exists = isWanted;
    this.tellPages((page) => page.learn(isWanted));
  }

  private tellPages(tell: (page: Relation) => void) {
    for (const page of openRelations) if (page.kind.name === this.kind.name) tell(page);
  }

  private learn(exists: boolean) {
    this.secondLook.forget();
    if (exists === this.exists) return;
    this.exists = exists;
    this.onChange();
  }
}

export namespace Relation {
  interface Question {
    title: string;
    message: string;
  }

  /** Following or blocking, and whom or what. */
  export interface Kind {
    /** Says which relation it is, on whatever page. */
    name: string;
    fetchExists(): Promise<boolean>;
    begin(): Promise<void>;
    end(): Promise<void>;
    /** Without one it begins at once. */
    beginQuestion?: Question;
    endQuestion: Question;
  }
}
