import type { OperationError } from '@/core/OperationError';
import { Bounds } from '@/data/models/Bounds';
import { Region } from '@/data/models/Region';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { redraw } from '@/ui/kit/base/redraw';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { outlineOf } from '@/ui/shared/maps/outlineOf';
import { EntityPresenter } from './EntityPresenter';
import { MapCardView } from './MapCardView';
import type { MapChipsView } from './MapChipsView';
import type { WaterMapModels } from './WaterMapModels';

const { images } = ApplicationStyle;

/** So much more than the bounds shows. */
const MARGIN = 1.2;

export class WaterMapPresenter<
  Model extends WaterMapModels.Model<Chip, Layers>,
  Chip extends string = WaterMapModels.ItemsChip,
  Layers extends WaterMapModels.Layers = WaterMapModels.Layers,
> {
  protected readonly entityPresenter = new EntityPresenter();

  constructor(protected readonly model: Model) {}

  /** Moves the map. */
  presentRegion(region: Region) {
    redraw(this.model.map, { region });
  }

  /** Pins at the edge have room, too. */
  presentBounds(bounds: Bounds) {
    this.presentRegion(Region.widened(Bounds.region(bounds), MARGIN));
  }

  presentStatus(isLoading: boolean, error: OperationError | undefined) {
    redraw(this.model.map, { isLoading, error: error?.localizedMessage() });
  }

  presentCard(selected: WaterMapModels.Entity | undefined) {
    redraw(this.model.card, { content: selected && this.entityPresenter.card(selected) });
  }

  /** Moves the map if the card covers the pin. */
  presentAboveCard(selected: WaterMapModels.Entity) {
    const [pin] = this.entityPresenter.pins(selected);
    if (pin) this.model.map.viewInterface?.uncover(pin.location, MapCardView.reach);
  }

  protected presentLayers(layers: Layers) {
    redraw(this.model.map, { layers });
  }

  protected presentChips(chips: MapChipsView.Chip<Chip>[], prompt?: string) {
    redraw(this.model.chips, { chips, prompt });
  }

  protected waterLayers(shown: WaterMapModels.Shown): WaterMapModels.Layers {
    const { fishingWater, selected } = shown;
    const outline = outlineOf(fishingWater?.geoJSON);
    const items = [
      ...(shown.showsCatches ? shown.catches : []),
      ...(shown.showsFishingSpots ? shown.fishingSpots : []),
    ];
    return {
      outlines:
        fishingWater?.uuid && outline
          ? [{ id: fishingWater.uuid, name: fishingWater.name, outline, isDisabled: true }]
          : [],
      pins: [...(fishingWater ? [fishingWater] : []), ...items].flatMap((entity) =>
        this.entityPresenter.pins(entity, selected),
      ),
    };
  }

  /** They switch the pins on and off, and show how many there are in all. */
  protected itemsChips(shown: WaterMapModels.Shown): MapChipsView.Chip<WaterMapModels.ItemsChip>[] {
    const { catchesCountTitle, fishingSpotsCountTitle } = ApplicationLocalization.instance;
    const { catchCount = 0, fishingSpotCount = 0 } = shown.fishingWater ?? {};
    return [
      {
        type: 'catches',
        title: catchesCountTitle(catchCount.toLocaleString()),
        image: images.catchPinIcon,
        isSelected: shown.showsCatches,
      },
      {
        type: 'fishingSpots',
        title: fishingSpotsCountTitle(fishingSpotCount.toLocaleString()),
        image: images.fishingSpotPinIcon,
        isSelected: shown.showsFishingSpots,
      },
    ];
  }
}
