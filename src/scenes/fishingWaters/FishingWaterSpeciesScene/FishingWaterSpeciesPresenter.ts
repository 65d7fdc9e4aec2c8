/*
 * Turns a listed species into the model of its row, a picture and a name. Choosing the picture is
 * left to the shared SpeciesPresenter.
 */
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { SpeciesPresenter } from '@/ui/shared/presenters/SpeciesPresenter';
import type { WaterInfoWorker } from '../shared/WaterInfoWorker';
import { FishingWaterSpeciesCell } from './FishingWaterSpeciesCell';
import { FishingWaterSpeciesLocalization } from './FishingWaterSpeciesLocalization';

export class FishingWaterSpeciesPresenter extends ListPresenter<
  WaterInfoWorker.ListedSpecies,
  FishingWaterSpeciesCell.Model
> {
  protected override readonly noMoreItemsText =
    FishingWaterSpeciesLocalization.instance.noMoreItemsText;
  private readonly speciesPresenter = new SpeciesPresenter();

  /**
   * The list item wraps the species, so it is unpacked first; its name is passed on unchanged,
   * even when undefined.
   */
  protected override newCell({ species }: WaterInfoWorker.ListedSpecies) {
    const image = this.speciesPresenter.image(species);
    return new FishingWaterSpeciesCell.Model(image, species.name);
  }
}
