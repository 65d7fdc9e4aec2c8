import type { FishingWater } from '@/data/models/FishingWater';
import { ChoicePresenter } from '@/scenes/shared/choice/ChoicePresenter';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import { ChooseFishingWaterLocalization } from './ChooseFishingWaterLocalization';

export class ChooseFishingWaterPresenter extends ChoicePresenter<FishingWater> {
  protected override readonly noMoreItemsText =
    ChooseFishingWaterLocalization.instance.noMoreItemsText;
  private readonly waterPresenter = new FishingWaterPresenter();

  protected override content(water: FishingWater) {
    const { name, isPrivate } = water;
    return {
      title: name,
      badgeImage: isPrivate ? ApplicationStyle.images.verifiedBadgeIcon : undefined,
      image: this.waterPresenter.thumbnail(water),
      imageSize: { width: 50, height: 50 },
    };
  }
}
