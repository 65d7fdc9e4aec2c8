/*
 * Presents a fishing water as a row with its name and as a link to share. The photo work is
 * inherited: the row asks for a thumbnail, the link for the address of the first photo. Whether
 * the water is private decides the badge of the row as well as the type and words of the link.
 */
import { fill } from '@/core/helpers/fill';
import type { FishingWater } from '@/data/models/FishingWater';
import { ImageService } from '@/data/services/images/ImageService';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { Share } from '@/navigation/Share';
import { WaterNameCell } from '../rows/WaterNameCell';
import { newShare } from './newShare';
import { PhotosPresenter } from './PhotosPresenter';
import { waterPlaceholder } from './placeholders';

export class FishingWaterPresenter extends PhotosPresenter<FishingWater> {
  constructor() {
    // Replaces the default placeholder, so the water icon shows both when a water has no photos
    // and when none of its copies loads.
    super(ImageService.Folder.fishingWaters, waterPlaceholder);
  }

  /** As a water's row is in every list of names. */
  nameModel(water: FishingWater): WaterNameCell.Model {
    const { uuid, name, isPrivate } = water;
    return fill(new WaterNameCell.Model(this.thumbnail(water)), {
      id: uuid,
      name,
      showBadge: isPrivate,
    });
  }

  share(water: FishingWater): Share {
    const texts = ApplicationLocalization.instance;
    const { name } = water;
    // The type changes along with the words, so keep the two together in each branch. A water
    // without a name leaves the title undefined.
    const content = water.isPrivate
      ? {
          type: Share.Type.privateFishingWaterDetails,
          title: name && texts.shareFishingWaterDetailsTitle(name),
          message: texts.shareFishingWaterDetailsMessage,
        }
      : {
          type: Share.Type.publicFishingWaterDetails,
          title: name && texts.sharePublicFishingWaterDetailsTitle(name),
          message: texts.sharePublicFishingWaterDetailsMessage,
        };
    return newShare(water, { ...content, imageUrl: this.previewUrl(water) });
  }
}
