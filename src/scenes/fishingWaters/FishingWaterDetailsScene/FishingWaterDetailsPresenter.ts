/*
 * Turns a water, its follow relation, its place on the map and its counties into the rows, bar and
 * button of the details page. One call to present goes through all of them: the frame is redrawn
 * first, then a full set of rows is built by the small functions below. Whether the water is
 * private decides on photos, description, page groups and the button. The row and count types are
 * keys of waterPages, so a press on one can be led to its page without further mapping.
 */
import { fill } from '@/core/helpers/fill';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { Bounds } from '@/data/models/Bounds';
import type { County } from '@/data/models/County';
import type { FishingWater } from '@/data/models/FishingWater';
import { Region } from '@/data/models/Region';
import { Schedule } from '@/data/models/Schedule';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ratingText } from '@/localization/ratingText';
import type { Share } from '@/navigation/Share';
import { DetailsPresenter } from '@/scenes/shared/details/DetailsPresenter';
import type { Relation } from '@/scenes/shared/details/Relation';
import { reviewRows } from '@/scenes/shared/details/ReviewRows';
import type { WaterOnMap } from '@/scenes/shared/details/WaterOnMap';
import { redraw } from '@/ui/kit/base/redraw';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import { ReviewPresenter } from '@/ui/shared/presenters/ReviewPresenter';
import type { CountsCell } from '@/ui/shared/rows/CountsCell';
import type { FollowCell } from '@/ui/shared/rows/FollowCell';
import { openingHours } from '../shared/openingHours';
import { countiesSentence } from './countiesSentence';
import { FishingWaterDetailsLocalization } from './FishingWaterDetailsLocalization';
import type { FishingWaterDetailsModels } from './FishingWaterDetailsModels';
import type { WaterPage } from './waterPages';

const { ButtonName } = AnalyticsEvent;

/** How much more than the water the map shows. */
const MARGIN = 2;

const texts = FishingWaterDetailsLocalization.instance;

export class FishingWaterDetailsPresenter extends DetailsPresenter<
  FishingWaterDetailsModels.Rows,
  FishingWaterDetailsModels.Model
> {
  private readonly waterPresenter = new FishingWaterPresenter();
  private readonly reviewPresenter = new ReviewPresenter();
  /**
   * The same object goes into every slider model, so a position kept in it outlasts a new set of
   * rows.
   */
  private readonly slider = { selectedImage: 0 };

  /**
   * Takes the whole state each time, so a change to any one part, such as the follow relation,
   * needs the other three passed again.
   */
  present(water: FishingWater, following: Relation, place: WaterOnMap, counties: County[]) {
    const { isPrivate } = water;
    this.presentFrame(water);
    // The review rows are spread last, so a key of theirs would win over one of the same name
    // above. Fields that don't apply are set to undefined, which the scene reads as nothing to
    // draw.
    this.presentRows({
      isPrivate,
      images: isPrivate ? this.waterPresenter.sliderModel(water, this.slider) : undefined,
      counts: counts(water),
      follow: followRow(water, following),
      description: isPrivate ? water.description : undefined,
      pages: isPrivate ? privatePages(water) : publicPages(),
      counties: counties.length > 0 ? countiesSentence(water, counties) : undefined,
      map: mapRow(water, place),
      ...reviewRows(water, this.reviewPresenter, texts.readAllReviewsText),
    });
  }

  /** The bar above the rows, and the button below them. */
  private presentFrame({ name, isPrivate }: FishingWater) {
    // Both are view models owned by the model, changed in place and not replaced, because the
    // scene holds on to them.
    const { navigationView, requestAppointmentButton } = this.model;
    redraw(navigationView, { title: name, showBadge: isPrivate });
    redraw(requestAppointmentButton, { isVisible: isPrivate });
  }

  galleryImages(water: FishingWater): FallbackImage[] {
    return this.waterPresenter.galleryImages(water);
  }

  share(water: FishingWater): Share {
    return this.waterPresenter.share(water);
  }
}

/**
 * The order here is the order on the page. Each type is both the name of the button and the key
 * under which waterPages finds the page to open.
 */
function counts({
  followerCount,
  postCount,
  catchCount,
}: FishingWater): CountsCell.Count<WaterPage>[] {
  const { followersTitle, postsTitle, catchesTitle } = ApplicationLocalization.instance;
  return [
    { type: ButtonName.infoFollowers, count: followerCount, title: followersTitle },
    { type: ButtonName.infoPosts, count: postCount, title: postsTitle },
    { type: ButtonName.infoCatches, count: catchCount, title: catchesTitle },
  ];
}

/**
 * Renames the relation's exists and isChanging to what the follow row expects, and joins rating
 * and review count into one text. toLocaleString groups the digits, so 1234 reviews read as
 * "1,234" in American English.
 */
function followRow(
  { rating, reviewCount }: FishingWater,
  { exists: isFollowed, isChanging: isLoading }: Relation,
): FollowCell.Model {
  const { ratingReviewCount } = ApplicationLocalization.instance;
  return {
    isFollowed,
    isLoading,
    rating: ratingReviewCount(ratingText(rating), reviewCount.toLocaleString()),
  };
}

/**
 * The water's own bounds win, and the region found for the map is used only when there are none.
 * With neither, the region stays undefined and the map cell gets the outline and center alone.
 */
function mapRow({ center, bounds }: FishingWater, { region, outline }: WaterOnMap) {
  return { region: withMargin(bounds ? Bounds.region(bounds) : region), outline, center };
}

/** Room for a pin above the water's upper end, and for the banner below the lower one. */
function withMargin(region: Region | undefined): Region | undefined {
  // An undefined region is passed on as it is, so Region.widened is called only with a real one.
  return region && Region.widened(region, MARGIN);
}

/**
 * The schedule row appears only when the water has a schedule, as spreading an empty array adds
 * nothing: the first group has seven rows with it and six without. Within a group each type may
 * occur only once, because the scene uses it as the row's key.
 */
function privatePages({ schedule }: FishingWater): FishingWaterDetailsModels.PageGroup[] {
  const { mapDirectionsTitle, inactivePeriodsTitle } = ApplicationLocalization.instance;
  return [
    {
      title: texts.detailsTitle,
      rows: [
        page(ButtonName.cellMapDirections, mapDirectionsTitle),
        page(ButtonName.cellSpecies, texts.speciesTitle),
        page(ButtonName.cellRegulations, texts.regulationTitle),
        page(ButtonName.cellServices, texts.servicesTitle),
        page(ButtonName.cellFishingSpots, texts.privateFishingSpotsTitle),
        ...(schedule ? [schedulePage(schedule)] : []),
        page(ButtonName.cellInactivePeriods, inactivePeriodsTitle),
      ],
    },
    {
      title: texts.socialMediaTitle,
      rows: [
        page(ButtonName.cellPosts, texts.postsTitle),
        page(ButtonName.cellCatches, texts.catchesTitle),
      ],
    },
  ];
}

/**
 * Four rows in two groups without titles. Regulations, services, schedule, inactive periods and
 * posts have no row here, though the posts can still be reached through their count.
 */
function publicPages(): FishingWaterDetailsModels.PageGroup[] {
  const { mapDirectionsTitle } = ApplicationLocalization.instance;
  return [
    { rows: [page(ButtonName.cellMapDirections, mapDirectionsTitle)] },
    {
      rows: [
        page(ButtonName.cellSpecies, texts.speciesTitle),
        page(ButtonName.cellFishingSpots, texts.publicFishingSpotsTitle),
        page(ButtonName.cellCatches, texts.catchesTitle),
      ],
    },
  ];
}

/**
 * Takes the type first and the title second, while the cell model's constructor wants them the
 * other way round.
 */
function page(type: WaterPage, title: string): TextDisclosureCell.Model<WaterPage> {
  return new TextDisclosureCell.Model(title, type);
}

/** Says whether it is worth going there today. */
function schedulePage(schedule: Schedule): TextDisclosureCell.Model<WaterPage> {
  // Worked out when the rows are presented, so the hours shown stay the same until the next
  // presentation.
  const value = openingHours(schedule, Schedule.currentDay(schedule));
  return fill(page(ButtonName.cellSchedule, texts.scheduleTitle), { value });
}
