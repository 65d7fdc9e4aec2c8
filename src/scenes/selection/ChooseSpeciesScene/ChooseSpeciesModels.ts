import type { Species } from '@/data/models/Species';
import { ChoiceModel } from '@/scenes/shared/choice/ChoiceModel';
import { ChooseSpeciesLocalization } from './ChooseSpeciesLocalization';

export namespace ChooseSpeciesModels {
  export class Model extends ChoiceModel<Species> {
    constructor() {
      const { placeholder } = ChooseSpeciesLocalization.instance;
      super({ placeholder, autoCapitalize: 'words' });
    }
  }
}
