/*
 * Tells the shared menu for own items what is particular to fishing spots: the words of the
 * deletion question, the form that edits a spot and the task that deletes it.
 */
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import type { FishingSpot } from '@/data/models/FishingSpot';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import type { OwnItems } from '@/scenes/shared/menus/OwnItems';

export const ownFishingSpots: OwnItems.Kind<FishingSpot> = {
  // The texts are read when the question is asked, not when the module loads.
  deletionQuestion() {
    const texts = ApplicationLocalization.instance;
    return {
      title: texts.fishingSpotDeleteConfirmationTitle,
      message: texts.fishingSpotDeleteConfirmationMessage,
    };
  },

  openForm(router, { uuid = '' }) {
    router.navigateToEditFishingSpot(uuid);
  },

  delete: ({ uuid = '' }) => TaskConfigurator.instance.fishingSpotTask().deleteFishingSpot(uuid),
};
