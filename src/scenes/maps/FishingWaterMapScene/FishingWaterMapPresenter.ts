import { redraw } from '@/ui/kit/base/redraw';
import type { WaterMapModels } from '../shared/WaterMapModels';
import { WaterMapPresenter } from '../shared/WaterMapPresenter';
import type { FishingWaterMapModels } from './FishingWaterMapModels';

export class FishingWaterMapPresenter extends WaterMapPresenter<FishingWaterMapModels.Model> {
  presentShown(shown: WaterMapModels.Shown) {
    this.presentChips(this.itemsChips(shown));
    const { outlines, pins } = this.waterLayers(shown);
    // The water is what all of this is about: there is nothing to select.
    const isDisabled = (id: string) => id === shown.fishingWater?.uuid;
    this.presentLayers({
      outlines,
      pins: pins.map((pin) => ({ ...pin, isDisabled: isDisabled(pin.id) })),
    });
  }

  presentTitle(title: string | undefined) {
    redraw(this.model.bar, { title });
  }
}
