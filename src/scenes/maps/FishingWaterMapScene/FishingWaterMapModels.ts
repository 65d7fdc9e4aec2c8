import { newBar } from '@/scenes/shared/PushedScene';
import { WaterMapModels } from '../shared/WaterMapModels';

export namespace FishingWaterMapModels {
  export class Model extends WaterMapModels.Model {
    /** Without a title until the water is known. */
    readonly bar = newBar();

    constructor() {
      super({ outlines: [], pins: [] });
    }
  }
}
