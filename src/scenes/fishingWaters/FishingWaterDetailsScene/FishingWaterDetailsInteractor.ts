/*
 * Runs the page of a fishing water: loads the water, whether it is followed and where it lies,
 * presents all this together and answers taps. `place` and `counties` are filled while loading,
 * and `following` keeps the follow state; `present` hands them to the presenter along with the
 * water, so a change in one of them shows by presenting again. Handlers that read the water itself
 * do nothing until it is there, while those for reviews and appointments need only its id.
 */
import { Configuration } from '@/core/Configuration';
import { once } from '@/core/helpers/once';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import type { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import { Review } from '@/data/models/Review';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { DetailsInteractor } from '@/scenes/shared/details/DetailsInteractor';
import { Relation } from '@/scenes/shared/details/Relation';
import { fetchWaterOnMap, type WaterOnMap } from '@/scenes/shared/details/WaterOnMap';
import { reportChoice, shareChoice } from '@/scenes/shared/menus/choices';
import type { Choice } from '@/ui/shared/alerts/showSheet';
import { FishingWaterDetailsLocalization } from './FishingWaterDetailsLocalization';
import type { FishingWaterDetailsPresenter } from './FishingWaterDetailsPresenter';
import { FishingWaterDetailsWorker } from './FishingWaterDetailsWorker';
import { type WaterPage, waterPages } from './waterPages';

const { ButtonName } = AnalyticsEvent;

export class FishingWaterDetailsInteractor extends DetailsInteractor<
  FishingWater,
  FishingWaterDetailsPresenter
> {
  protected override readonly screenName = AnalyticsEvent.ScreenName.fishingWaterDetails;
  protected override readonly entityType = AnalyticsEvent.Entity.Type.fishingWater;
  /**
   * Can use `id` here, as the base constructor has run before this field is set.
   */
  private readonly worker = new FishingWaterDetailsWorker(this.id);
  /**
   * The calls are passed as functions, so creating the relation fetches nothing yet. The name
   * includes the id to tell waters apart: for the id `42` it is `follow 42`. The last function
   * presents the water again with the new follow state, or does nothing while no water is loaded.
   */
  private readonly following = new Relation(
    this.router,
    {
      name: `follow ${this.id}`,
      endQuestion: {
        title: FishingWaterDetailsLocalization.instance.unfollowAlertTitle,
        message: FishingWaterDetailsLocalization.instance.unfollowAlertMessage,
      },
      fetchExists: () => this.worker.fetchIsFollowed(),
      begin: () => this.worker.follow(),
      end: () => this.worker.unfollow(),
    },
    () => this.entity && this.present(this.entity),
  );
  private readonly fetchWater = once(() => this.worker.fetchWater());
  /**
   * Place and counties are empty until `findOnMap` has filled them, so the water can be presented
   * without them.
   */
  private place: WaterOnMap = {};
  private counties: County[] = [];

  protected override async load() {
    // The three run side by side, and `load` waits for them all, so the follow state and the place
    // are known by the time the water is returned. If one fails, the whole load does. Only the
    // water is returned, as the other two keep their results in fields.
    const [water] = await Promise.all([this.fetchWater(), this.following.find(), this.findOnMap()]);
    return water;
  }

  /**
   * One after the other, since the place brings the ids of the counties to fetch. Without such
   * ids, an empty list is asked for.
   */
  private async findOnMap() {
    this.place = await fetchWaterOnMap({ uuid: this.id });
    this.counties = await this.worker.fetchCounties(this.place.countyIds ?? []);
  }

  protected override observe(onChange: (water: FishingWater) => void) {
    return this.worker.observeWater(onChange);
  }

  protected override present(water: FishingWater) {
    this.presenter.present(water, this.following, this.place, this.counties);
  }

  // What is tapped

  shouldOpenPage(page: WaterPage) {
    if (!this.entity) return;
    // Nobody knows the way there.
    if (page === ButtonName.cellMapDirections && !this.entity.center) return;
    // The page's name is also that of the tapped button, so one value both picks the function that
    // opens the page and is tracked. Taps stopped above are not tracked.
    waterPages[page](this.router, this.id, this.entity);
    this.trackPress(page);
  }

  /** Reviews are written where they are read. */
  shouldHandleReviewsAction(button: AnalyticsEvent.ButtonName) {
    this.router.navigateToReviews({ id: this.id, type: Review.Type.fishingWater });
    this.trackPress(button);
  }

  /**
   * The tap is tracked at once, without waiting for how the change turns out.
   */
  shouldFollow() {
    this.following.shouldChange();
    this.trackPress(ButtonName.actionFollow);
  }

  shouldShare() {
    if (!this.entity) return;
    this.router.share(this.presenter.share(this.entity));
    this.trackPress(ButtonName.actionShare);
  }

  /**
   * `index` counts in the list that `galleryImages` gives, so the page must show its images in
   * that same order.
   */
  shouldOpenImage(index: number) {
    if (!this.entity) return;
    const images = this.presenter.galleryImages(this.entity);
    this.router.navigateToGalleryImage({ images, selectedIndex: index });
  }

  shouldRequestAppointment() {
    this.router.navigateToFishingWaterContacts(this.id);
  }

  /**
   * A private water gets three choices: suggest, report and share. Any other gets four, with the
   * claim in front.
   */
  protected override moreChoices(water: FishingWater): Choice[] {
    const texts = ApplicationLocalization.instance;
    const claim = this.mailChoice(texts.claimTitle, water, texts.claimFishingWaterEmailSubject);
    return [
      // Somebody answers for private waters already.
      ...(water.isPrivate ? [] : [claim]),
      this.mailChoice(texts.suggestTitle, water, texts.suggestFishingWaterEmailSubject),
      reportChoice(this.router, water, FishingWater.reportEntityType(water)),
      shareChoice(this.router, () => this.presenter.share(water)),
    ];
  }

  /**
   * Makes a choice that opens an email to the configured contact address, its subject built from
   * the water's name. For a water without a name, the choice is still listed but does nothing.
   */
  private mailChoice(
    title: string,
    { name }: FishingWater,
    subject: (name: string) => string,
  ): Choice {
    const { cancelTitle } = ApplicationLocalization.instance;
    const { contactEmail } = Configuration.instance;
    return {
      title,
      onPress: () => {
        if (name) this.router.email(subject(name), cancelTitle, contactEmail);
      },
    };
  }
}
