import { commaSeparated } from '@/core/helpers/commaSeparated';
import { Feed } from '@/data/models/Feed';
import { FishingSpot } from '@/data/models/FishingSpot';
import type { Location } from '@/data/models/Location';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { CatchPresenter } from '@/ui/shared/presenters/CatchPresenter';
import { FishingSpotPresenter } from '@/ui/shared/presenters/FishingSpotPresenter';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import { waterPlaceholder } from '@/ui/shared/presenters/placeholders';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import type { MapCardView } from './MapCardView';
import type { WaterMapModels } from './WaterMapModels';

const { images } = ApplicationStyle;

/** Tells waters, catches and fishing spots apart on a map: their pins and their cards. */
export class EntityPresenter {
  private readonly fishingWaterPresenter = new FishingWaterPresenter();
  private readonly catchPresenter = new CatchPresenter();
  private readonly fishingSpotPresenter = new FishingSpotPresenter();
  private readonly userPresenter = new UserPresenter();

  /** None without a place, at most one otherwise. */
  pins(entity: WaterMapModels.Entity, selected?: WaterMapModels.Entity): WaterMapModels.Pin[] {
    const { uuid: id } = entity;
    const location = placeOf(entity);
    if (!id || !location) return [];
    const isSelected = entity === selected;
    const [image, selectedImage] = pinImages(entity);
    const name = this.spokenName(entity);
    return [{ id, name, location, isSelected, image: isSelected ? selectedImage : image }];
  }

  card(entity: WaterMapModels.Entity): MapCardView.Content {
    const [pinImage] = pinImages(entity);
    return {
      pinImage,
      title: titleOf(entity),
      name: this.name(entity),
      showNameBadge: 'isPrivate' in entity && entity.isPrivate,
      image:
        this.coverImage(entity) ?? new FallbackImage(new CompoundImage(pinImage, 'center'), []),
    };
  }

  /** Tells a pin from the others to those who see neither its picture nor its place. */
  private spokenName(entity: WaterMapModels.Entity): string {
    if (entity instanceof Feed) {
      const [species] = entity.species;
      const date = Feed.localizedCapturedAtDate(entity.capturedAt);
      return commaSeparated(species?.name ?? titleOf(entity), this.name(entity), date);
    }
    if (entity instanceof FishingSpot) return commaSeparated(entity.name, titleOf(entity));
    return entity.name ?? entity.nameOnMap ?? titleOf(entity);
  }

  private name(entity: WaterMapModels.Entity): string | undefined {
    return entity instanceof Feed ? this.userPresenter.name(entity.user) : entity.name;
  }

  private coverImage(entity: WaterMapModels.Entity): FallbackImage | undefined {
    if (entity instanceof Feed) return this.catchPresenter.coverImage(entity);
    if (entity instanceof FishingSpot) return this.fishingSpotPresenter.coverImage(entity);
    const placeholder = new FallbackImage(waterPlaceholder, []);
    return this.fishingWaterPresenter.coverImage(entity) ?? placeholder;
  }
}

function placeOf(entity: WaterMapModels.Entity): Location | undefined {
  const isItem = entity instanceof Feed || entity instanceof FishingSpot;
  return isItem ? entity.location : entity.center;
}

function titleOf(entity: WaterMapModels.Entity): string {
  const { catchTitle, fishingSpotTitle, fishingWaterTitle } = ApplicationLocalization.instance;
  if (entity instanceof Feed) return catchTitle;
  return entity instanceof FishingSpot ? fishingSpotTitle : fishingWaterTitle;
}

/** As it is, and when it is selected. */
function pinImages(entity: WaterMapModels.Entity) {
  if (entity instanceof Feed) return [images.catchPinIcon, images.selectedCatchPinIcon] as const;
  if (entity instanceof FishingSpot) {
    return [images.fishingSpotPinIcon, images.selectedFishingSpotPinIcon] as const;
  }
  return [images.fishingWaterPinIcon, images.selectedFishingWaterPinIcon] as const;
}
