import type { SceneTag } from '@/core/SceneTag';
import { Bounds } from '@/data/models/Bounds';
import type { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { RouteParameters } from '@/navigation/RouteParameters';
import { redraw } from '@/ui/kit/base/redraw';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { colorWithAlpha } from '@/ui/kit/styles/colors';
import { outlineOf } from '@/ui/shared/maps/outlineOf';
import type { MapChipsView } from '../shared/MapChipsView';
import type { WaterMapModels } from '../shared/WaterMapModels';
import { WaterMapPresenter } from '../shared/WaterMapPresenter';
import { FishingWatersMapLocalization } from './FishingWatersMapLocalization';
import type { FishingWatersMapModels } from './FishingWatersMapModels';

type Chip = FishingWatersMapModels.Chip;
type Layers = FishingWatersMapModels.Layers;
type Shown = FishingWatersMapModels.Shown;

const { colors, images, mapStyle } = ApplicationStyle;

export class FishingWatersMapPresenter extends WaterMapPresenter<
  FishingWatersMapModels.Model,
  Chip,
  Layers
> {
  constructor(
    model: FishingWatersMapModels.Model,
    private readonly asked: RouteParameters[SceneTag.FishingWatersMapScene],
  ) {
    super(model);
  }

  presentShown(shown: Shown) {
    const showsCounties = shown.counties.length > 0 && !shown.county;
    const { countiesText } = FishingWatersMapLocalization.instance;
    this.presentChips(this.chips(shown), showsCounties ? countiesText : undefined);
    // Below the counties' names there are no others.
    redraw(this.model.map, {
      type: showsCounties ? 'standard' : 'terrain',
      customStyle: showsCounties ? mapStyle.counties : mapStyle.fishingWaters,
      layers: showsCounties ? countyLayers(shown.counties) : this.waterLayersOf(shown),
    });
  }

  private chips(shown: Shown): MapChipsView.Chip<Chip>[] {
    const { fishingWater, counties, county, waters } = shown;
    // What the backend knows of a water comes a moment after it was chosen.
    if (fishingWater?.name) {
      const chip = { type: 'fishingWater', title: fishingWater.name } as const;
      return [
        { ...chip, image: images.fishingWaterPinIcon, isSelected: true },
        ...this.itemsChips(shown),
      ];
    }
    if (!county) return [];
    const count = this.asked.isPrivate ? waters.length : county.fishingWatersCount;
    const { fishingWatersCountTitle } = ApplicationLocalization.instance;
    return [
      {
        type: 'county',
        title: county.name ?? '',
        isSelected: true,
        isDisabled: counties.length === 0,
      },
      {
        type: 'fishingWaters',
        title: fishingWatersCountTitle(count.toLocaleString()),
        image: images.fishingWaterPinIcon,
        isSelected: true,
        isDisabled: true,
      },
    ];
  }

  private waterLayersOf(shown: Shown): Layers {
    const others = riversFirst(shown.waters).filter((water) => water !== shown.fishingWater);
    const { outlines, pins } = this.waterLayers(shown);
    return {
      outlines: [...others.flatMap(outlineOfWater), ...outlines],
      names: [],
      pins: [...others.flatMap((water) => this.entityPresenter.pins(water)), ...pins],
    };
  }
}

function countyLayers(counties: County[]): Layers {
  return {
    outlines: counties.flatMap(({ uuid, name, geoJSON }) => {
      const outline = outlineOf(geoJSON);
      const look = {
        fillColor: colorWithAlpha(colors.primaryDarker, 0.5),
        strokeColor: colors.primaryDarker,
      };
      return uuid && outline ? [{ id: uuid, name, outline, ...look }] : [];
    }),
    // Those whose outlines are hardest to hit need their names most.
    names: smallestFirst(counties).flatMap(
      ({ uuid, name, abbreviation = name, center, bounds, geoJSON }) => {
        if (!uuid || !name || !abbreviation || !center) return [];
        const width = bounds ? Bounds.region(bounds).longitudeDelta : 0;
        const outline = outlineOf(geoJSON);
        return [{ id: uuid, name, abbreviation, location: center, width, outline }];
      },
    ),
    pins: [],
  };
}

function outlineOfWater({
  uuid,
  name,
  nameOnMap,
  geoJSON,
}: FishingWater): WaterMapModels.Outline[] {
  const outline = outlineOf(geoJSON);
  if (!uuid || !outline) return [];
  const strokeColor = colors.primaryLight;
  return [{ id: uuid, name: name ?? nameOnMap, outline, strokeColor }];
}

/** Lakes lie above the rivers that flow through them. */
function riversFirst(waters: FishingWater[]): FishingWater[] {
  const isRiver = ({ type }: FishingWater) => type === FishingWater.Type.river;
  return [...waters.filter(isRiver), ...waters.filter((water) => !isRiver(water))];
}

function smallestFirst(counties: County[]): County[] {
  const size = ({ bounds }: County) => {
    if (!bounds) return 0;
    const { latitudeDelta, longitudeDelta } = Bounds.region(bounds);
    return latitudeDelta * longitudeDelta;
  };
  return [...counties].sort((one, other) => size(one) - size(other));
}
