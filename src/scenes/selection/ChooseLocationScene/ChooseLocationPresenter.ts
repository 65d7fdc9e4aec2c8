import { fill } from '@/core/helpers/fill';
import type { FishingWater } from '@/data/models/FishingWater';
import type { Location } from '@/data/models/Location';
import type { Region } from '@/data/models/Region';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { redraw } from '@/ui/kit/base/redraw';
import { outlineOf } from '@/ui/shared/maps/outlineOf';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import { ChooseLocationLocalization } from './ChooseLocationLocalization';
import type { ChooseLocationModels } from './ChooseLocationModels';
import { ChooseLocationOptionView } from './ChooseLocationOptionView';

type Choice = ChooseLocationModels.Choice;

export class ChooseLocationPresenter {
  private readonly fishingWaterPresenter = new FishingWaterPresenter();

  constructor(private readonly model: ChooseLocationModels.Model) {}

  presentRegion(region: Region) {
    redraw(this.model.map, { region });
  }

  presentLocation(location: Location) {
    this.presentLayers({ location });
  }

  presentOutline(fishingWater: FishingWater | undefined) {
    this.presentLayers({ outline: outlineOf(fishingWater?.geoJSON) });
  }

  private presentLayers(changes: ChooseLocationModels.Layers) {
    const { map } = this.model;
    redraw(map, { layers: { ...map.layers, ...changes } });
  }

  presentChoice(choice: Choice) {
    this.presentFishingWater(choice);
    this.presentUnknown(choice);
    this.presentChooseButton(choice);
  }

  private presentFishingWater({ found, selected, isSearching }: Choice) {
    const water = found?.fishingWater;
    const { chooseFishingWaterPlaceholder } = ChooseLocationLocalization.instance;
    this.presentOption(this.model.fishingWater, {
      image: this.fishingWaterPresenter.coverImage(water),
      title: water?.name || chooseFishingWaterPlaceholder,
      isTitleHighlighted: water !== undefined,
      showNameBadge: water?.isPrivate ?? false,
      distance: found?.isRecommended ? undefined : distanceText(found?.distance),
      isRecommended: found?.isRecommended ?? false,
      isSelected: selected === 'fishingWater',
      isLoading: isSearching,
    });
  }

  private presentUnknown({ place, found, selected, isSearching, error }: Choice) {
    const hasLooked = place !== undefined && !isSearching && !error;
    this.presentOption(this.model.unknown, {
      title: ApplicationLocalization.instance.noFishingWaterTitle,
      isTitleHighlighted: true,
      isRecommended: hasLooked && !found?.isRecommended,
      isSelected: selected === 'unknown',
    });
  }

  private presentOption(
    option: ChooseLocationOptionView.Model,
    details: Partial<ChooseLocationOptionView.Details>,
  ) {
    redraw(option, { details: fill(new ChooseLocationOptionView.Details(), details) });
  }

  private presentChooseButton({ place, found, selected, error }: Choice) {
    const isPossible = selected === 'unknown' || (selected === 'fishingWater' && Boolean(found));
    // While a water is looked for, its row says so.
    const missing = place
      ? error?.localizedMessage()
      : ChooseLocationLocalization.instance.noSelectedLocationError;
    const isDisabled = !place || !isPossible;
    const hasError = isDisabled && missing !== undefined;
    redraw(this.model.chooseButton, { isDisabled, hasError, error: missing });
  }
}

function distanceText(kilometers: number | undefined): string | undefined {
  if (kilometers === undefined) return undefined;
  const { distanceInMetersTitle, distanceInKilometersTitle } = ChooseLocationLocalization.instance;
  const meters = Math.round(kilometers * 1000);
  if (meters < 1000) return distanceInMetersTitle(meters.toLocaleString());
  const digits = { minimumFractionDigits: 1, maximumFractionDigits: 1 };
  return distanceInKilometersTitle(kilometers.toLocaleString(undefined, digits));
}
