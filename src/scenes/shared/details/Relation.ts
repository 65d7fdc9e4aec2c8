import { once } from '@/core/helpers/once';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { Work } from '@/scenes/shared/Work';
import { askToConfirm } from '@/ui/shared/alerts/askToConfirm';

/** Of all pages that are open: the same one may be there more than once. */
const openRelations = new Set<Relation>();

/** Whether the user follows what a page is about, or has blocked them. */
export class Relation {
  exists = false;
  isChanging = false;
  private readonly work: Work;

  constructor(
    private readonly router: SceneRouter,
    private readonly kind: Relation.Kind,
    private readonly onChange: () => void,
  ) {
    this.work = new Work(router);
  }

  /** The page waits for it: who follows is never asked to. */
  readonly find = once(async () => {
    openRelations.add(this);
    this.exists = await this.kind.fetchExists();
  });

  close() {
    openRelations.delete(this);
    this.work.end();
  }

  shouldChange() {
    const { beginQuestion, endQuestion } = this.kind;
    const question = this.exists ? endQuestion : beginQuestion;
    if (question) askToConfirm(this.router, question, () => void this.change());
    else void this.change();
  }

  private learnFrom({ kind, exists }: Relation) {
    if (kind.name !== this.kind.name || exists === this.exists) return;
    this.exists = exists;
    this.onChange();
  }

  private change(): Promise<void> {
    const { kind, exists } = this;
    return this.work.do(
      async () => {
        await (exists ? kind.end() : kind.begin());
        this.exists = !exists;
        for (const relation of openRelations) relation.learnFrom(this);
      },
      (isChanging) => {
        this.isChanging = isChanging;
        this.onChange();
      },
    );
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
