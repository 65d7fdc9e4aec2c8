import type { FishingWater } from '@/data/models/FishingWater';
import { ChoiceModel } from '@/scenes/shared/choice/ChoiceModel';
import { ChooseFishingWaterLocalization } from './ChooseFishingWaterLocalization';

export namespace ChooseFishingWaterModels {
  /** In the order in which the interactor makes them. */
  export enum List {
    all,
    found,
  }

  export class Model extends ChoiceModel<FishingWater> {
    constructor() {
      const { placeholder } = ChooseFishingWaterLocalization.instance;
      super({ placeholder, autoCapitalize: 'none', autoFocus: true });
    }
  }
}
