import type { County } from '@/data/models/County';
import { ChoicePresenter } from '@/scenes/shared/choice/ChoicePresenter';
import { redraw } from '@/ui/kit/base/redraw';
import type { ChooseCountiesModels } from './ChooseCountiesModels';

export class ChooseCountiesPresenter extends ChoicePresenter<County, ChooseCountiesModels.Model> {
  protected override content({ name }: County) {
    return { title: name };
  }

  /** Without a county all of them count. */
  override presentSelection(selectedIds: ReadonlySet<string | undefined>) {
    super.presentSelection(selectedIds);
    redraw(this.model.allCounties, { isSelected: selectedIds.size === 0 });
  }
}
