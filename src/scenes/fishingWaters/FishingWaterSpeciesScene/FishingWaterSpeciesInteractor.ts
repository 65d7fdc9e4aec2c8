/*
 * Loads the species of one fishing water as a single list, with a limit of 1.
 */
import { WaterInfoInteractor } from '../shared/WaterInfoInteractor';
import type { WaterInfoWorker } from '../shared/WaterInfoWorker';

export class FishingWaterSpeciesInteractor extends WaterInfoInteractor<WaterInfoWorker.ListedSpecies> {
  protected override newLists() {
    return [this.hold(this.worker.species(), 1)] as const;
  }
}
