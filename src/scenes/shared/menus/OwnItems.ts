import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { Work } from '@/scenes/shared/Work';
import { askToConfirm } from '@/ui/shared/alerts/askToConfirm';
import type { Choice } from '@/ui/shared/alerts/showSheet';

/** What only the author of an item can do with it, in lists and on the item's own page. */
export class OwnItems<Item extends { uuid?: string }> {
  private readonly deletions = new Map<string | undefined, Work>();

  constructor(
    private readonly router: SceneRouter,
    private readonly kind: OwnItems.Kind<Item>,
    private readonly owner: OwnItems.Owner<Item>,
  ) {}

  /** The first choices of the item's menu. */
  choices(item: Item): Choice[] {
    const { editTitle, deleteTitle } = ApplicationLocalization.instance;
    const question = { ...this.kind.deletionQuestion(item), isDestructive: true };
    const askToDelete = () => askToConfirm(this.router, question, () => void this.delete(item));
    const edit = { title: editTitle, onPress: () => this.kind.openForm?.(this.router, item) };
    return [...(this.kind.openForm ? [edit] : []), { title: deleteTitle, onPress: askToDelete }];
  }

  /** Several can be deleted at the same time, but each only once. */
  private delete(item: Item): Promise<void> {
    const deletion = this.deletions.get(item.uuid) ?? new Work(this.router);
    this.deletions.set(item.uuid, deletion);
    return deletion.do(
      async () => {
        // After an edit that is still being saved, and also when the page is left.
        await deletion.save(item.uuid ?? '', () => this.kind.delete(item));
        return () => this.owner.ownItemWasDeleted(item);
      },
      (isDeleting) => this.owner.ownItemIsBeingDeleted?.(item, isDeleting),
    );
  }
}

export namespace OwnItems {
  export interface Kind<Item> {
    deletionQuestion(item: Item): { title: string; message: string };
    /** The form that edits it, where there is one. */
    openForm?(router: SceneRouter, item: Item): void;
    delete(item: Item): Promise<void>;
  }

  export interface Owner<Item> {
    ownItemIsBeingDeleted?(item: Item, isDeleting: boolean): void;
    ownItemWasDeleted(item: Item): void;
  }
}
