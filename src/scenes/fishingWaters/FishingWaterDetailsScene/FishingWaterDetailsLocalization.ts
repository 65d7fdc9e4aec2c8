/*
 * Gives short names to the text keys of the water details page. The presenter takes its group
 * titles, row titles and review link text from here, and the map cell its banner text.
 */
import { localizedTexts } from '@/localization/localizedTexts';

export class FishingWaterDetailsLocalization {
  /**
   * Built once, when the class is loaded, and shared by its readers. Titles that are not
   * particular to this page, such as those of followers or inactive periods, are taken from
   * ApplicationLocalization instead.
   */
  static readonly instance = localizedTexts({
    mapBannerTitle: 'Fishing.water.details.scene.map.banner.title',
    socialMediaTitle: 'Fishing.water.details.scene.social.media.title',
    postsTitle: 'Fishing.water.details.scene.posts.title',
    catchesTitle: 'Fishing.water.details.scene.catches.title',
    speciesTitle: 'Fishing.water.details.scene.species.title',
    publicFishingSpotsTitle: 'Fishing.water.details.scene.public.fishing.spots.title',
    privateFishingSpotsTitle: 'Fishing.water.details.scene.private.fishing.spots.title',
    detailsTitle: 'Fishing.water.details.scene.details.title',
    scheduleTitle: 'Fishing.water.details.scene.schedule.title',
    regulationTitle: 'Fishing.water.details.scene.regulation.title',
    servicesTitle: 'Fishing.water.details.scene.services.title',
    readAllReviewsText: 'Fishing.water.details.scene.read.all.reviews.text',
    unfollowAlertTitle: 'Fishing.water.details.scene.unfollow.fishing.water.alert.title',
    unfollowAlertMessage: 'Fishing.water.details.scene.unfollow.fishing.water.alert.message',
  });
}
