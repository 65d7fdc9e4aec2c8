import { fill } from '@/core/helpers/fill';
import type { County } from '@/data/models/County';
import { ChoiceCell } from '@/scenes/shared/choice/ChoiceCell';
import { ChoiceModel } from '@/scenes/shared/choice/ChoiceModel';
import { ChooseCountiesLocalization } from './ChooseCountiesLocalization';

export namespace ChooseCountiesModels {
  export class Model extends ChoiceModel<County> {
    readonly allCounties = fill(new ChoiceCell.Model(), {
      title: ChooseCountiesLocalization.instance.allCountiesText,
    });
  }
}
