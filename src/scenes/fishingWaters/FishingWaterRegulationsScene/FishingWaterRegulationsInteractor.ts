/*
 * Supplies the base interactor with this page's one list, the worker's regulations, held with the
 * limit set for regulations.
 */
import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { Regulation } from '@/data/models/Regulation';
import { WaterInfoInteractor } from '../shared/WaterInfoInteractor';

export class FishingWaterRegulationsInteractor extends WaterInfoInteractor<Regulation> {
  protected override newLists() {
    return [
      this.hold(this.worker.regulations(), ApplicationLimits.PaginationLimit.regulations),
    ] as const;
  }
}
