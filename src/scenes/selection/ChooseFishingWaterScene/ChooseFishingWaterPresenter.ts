import type { FishingWater } from '@/data/models/FishingWater';
import { ChoicePresenter } from '@/scenes/shared/choice/ChoicePresenter';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import { ChooseFishingWaterLocalization } from './ChooseFishingWaterLocalization';

const { colors, images } = ApplicationStyle;
const RADIUS = 8;

export class ChooseFishingWaterPresenter extends ChoicePresenter<FishingWater> {
  protected override readonly noMoreItemsText =
    ChooseFishingWaterLocalization.instance.noMoreItemsText;
  private readonly waterPresenter = new FishingWaterPresenter();

  protected override content(water: FishingWater) {
    const { name, isPrivate } = water;
    return {
      title: name,
      badgeImage: isPrivate ? images.verifiedBadgeIcon : undefined,
      image: this.image(water),
      imageSize: { width: 50, height: 50 },
    };
  }

  private image(water: FishingWater): LoadingImageView.Model {
    const cover =
      this.waterPresenter.coverImage(water) ??
      new FallbackImage(this.waterPresenter.placeholderImage(water), []);
    return Object.assign(new LoadingImageView.Model(cover, false), {
      activityIndicatorColor: colors.primaryDarker,
      imageBackgroundColor: colors.grayLighter,
      borderTopLeftRadius: RADIUS,
      borderTopRightRadius: RADIUS,
      borderBottomLeftRadius: RADIUS,
      borderBottomRightRadius: RADIUS,
    });
  }
}
