/*
 * Collects every picture of the app in one table, from the name in the style table to its drawing.
 * All drawings are made while the module loads: icons and brand signs are read from disk at that
 * moment, so an unknown icon name makes the import itself throw. The names matter beyond this
 * table, since `pictureFile` turns them into file names and the test beside it compares them with
 * the style table. A new picture therefore needs an entry in both tables and its PNG files in
 * three densities.
 */
import { colors } from '../../src/ui/kit/styles/colors';
import { bronze, gold, gray, largeBadge, rewardBadge, silver, smallBadge } from './badges';
import type { Drawing } from './drawing';
import {
  boatEmblem,
  fishEmblem,
  fishermanEmblem,
  friendsEmblem,
  hookEmblem,
  postEmblem,
  rodEmblem,
  spotEmblem,
  starEmblem,
} from './emblems';
import { brand, icon, type IconLook } from './icons';
import { allWhite, logo, onWhite } from './logo';
import { dotSign, pin, signOf, wavesSign } from './pins';
import { avatarPlaceholder, picturePlaceholder } from './placeholders';
import { deltaWaters } from './scenes/deltaWaters';
import { friendsOnTheShore } from './scenes/friendsOnTheShore';
import { leapingCarp } from './scenes/leapingCarp';
import { newsOfACatch } from './scenes/newsOfACatch';
import { watersAroundYou } from './scenes/watersAroundYou';
import { addTab, disc, medal, target, uncheckedRing, verifiedBadge, warning } from './signs';

/**
 * The usual look of an icon. Entries that differ spread it and override one value, as
 * `smallCloseIcon` does with a weight of 2; the object itself is shared by many entries, so it
 * must not be changed in place.
 */
const dark: IconLook = { color: colors.primaryDarker };
const white: IconLook = { color: colors.white };
/**
 * Works for lines and shapes alike: for a name that ends in "-filled", as in `mediumTrophyIcon`,
 * the colour becomes the fill and the weight is not used.
 */
const quiet: IconLook = { color: colors.grayDarker };
/** Icons shown at half their size or less keep their line. */
const small = { weight: 2.25 };
/** The buttons under a card are drawn as large as their frame. */
const action: IconLook = { ...dark, margin: 2 };

/**
 * Each kind of pin has one colour, given twice: to `pin` for its body and, where the sign is an
 * emblem, to `signOf` for the details. With the same value in both, a white fish's eye looks like
 * a hole that shows the pin behind it.
 */
const WATER = colors.primary;
const CATCH = colors.greenDark;
/**
 * The scene `deltaWaters` repeats this value for its own hook pin; change both to keep them alike.
 */
const SPOT = '#c07a14';
/**
 * Replaces the colour of the kind on a selected pin, so the sign alone still tells the kinds
 * apart. Selected pins are also larger, 48 high and 40 wide against 42 and 35.
 */
const SELECTED = colors.secondaryLight;
const STAR = '#f0b429';

/**
 * The keys become part of the picture names, so their spelling and capitals count. Gray is kept
 * out because it has a large badge but no small one.
 */
const TIERS = { Bronze: bronze, Silver: silver, Gold: gold };
/**
 * A kind added here yields seven more pictures, and the style table must name all of them or the
 * test fails.
 */
const KINDS = {
  Hook: hookEmblem,
  Rod: rodEmblem,
  Fish: fishEmblem,
  Fisherman: fishermanEmblem,
};

/**
 * Makes 28 badges: for each of the four kinds a small and a large one in three metals, and a large
 * gray one.
 */
function levelBadges(): Record<string, Drawing> {
  const badges: Record<string, Drawing> = {};
  for (const [kind, emblem] of Object.entries(KINDS)) {
    for (const [tier, metal] of Object.entries(TIERS)) {
      // For Bronze and Hook the name is `smallBronzeHookIcon`, which `pictureFile` turns into
      // "small_bronze_hook_badge".
      badges[`small${tier}${kind}Icon`] = smallBadge(emblem, metal);
      badges[`large${tier}${kind}Icon`] = largeBadge(emblem, metal);
    }
    badges[`largeGray${kind}Icon`] = largeBadge(emblem, gray);
  }
  return badges;
}

/** Every picture of the app by its name in the style table. */
export const pictures: Record<string, Drawing> = {
  whiteLogoTextIcon: logo(allWhite, colors.white),
  primaryLogoTextIcon: logo(onWhite, colors.primary),

  onboardingFirstImage: friendsOnTheShore,
  onboardingSecondImage: deltaWaters,
  onboardingThirdImage: leapingCarp,
  onboardingNotificationPermissionsImage: newsOfACatch,
  onboardingLocationPermissionsImage: watersAroundYou,

  facebookIcon: brand('facebook', 24, 28, 2),
  googleIcon: brand('google', 48, 28, 2.5),
  appleIcon: brand('apple', 24, 28, 2),
  mailIcon: icon('mail', 28, dark),

  backArrowIcon: icon('arrow-left', 24, dark),
  searchIcon: icon('search', 24, dark),
  moreIcon: icon('dots', 24, dark),
  settingsIcon: icon('settings', 24, dark),
  smallBadgeIcon: icon('award', 24, dark),
  mediumUsersIcon: icon('users', 24, dark),
  mediumMapIcon: icon('map', 24, dark),
  smallCloseIcon: icon('x', 20, { ...dark, weight: 2 }),
  bigCloseIcon: disc('x', 40, 'rgba(6,28,51,.75)', { share: 0.6 }),
  disclosureIcon: icon('chevron-right', 16, { ...dark, ...small }),

  feedTabIcon: icon('news', 24, dark),
  fishingWatersTabIcon: icon('ripple', 24, dark),
  addTabIcon: addTab,
  notificationsTabIcon: icon('bell', 24, dark),
  profileTabIcon: icon('user', 24, dark),

  fishIcon: icon('fish', 28, dark),
  hookIcon: icon('hook', 28, dark),
  editIcon: icon('edit', 28, dark),

  normalCheckIcon: icon('check', 24, { color: colors.green, weight: 2 }),
  // Quiet: it also stands in every field of a fresh form.
  errorCheckIcon: uncheckedRing(24, 8),
  disabledCheckIcon: icon('check', 24, { color: colors.gray, weight: 2 }),
  showIcon: icon('eye', 24, quiet),
  hideIcon: icon('eye-off', 24, quiet),
  selectedCheckmarkIcon: disc('check', 20, colors.primaryDarker, { weight: 3, share: 0.7 }),
  unselectedCheckmarkIcon: uncheckedRing(20, 9),
  showFillIcon: disc('eye', 32, colors.green),
  lockFillIcon: disc('lock-filled', 32, colors.secondaryLight),
  cameraIcon: icon('camera', 25, quiet),
  deleteIcon: disc('x', 25, colors.secondaryLight, { ring: 1.5, weight: 2.5 }),
  editFillCircleIcon: disc('pencil-filled', 32, colors.primaryDarker, { ring: 2 }),

  likeIcon: icon('heart', 32, action),
  likedIcon: icon('heart-filled', 32, { ...action, color: colors.secondaryLight }),
  commentIcon: icon('message-circle', 32, action),
  shareIcon: icon('share-3', 32, action),
  sendIcon: icon('send', 24, dark),
  starIcon: icon('star-filled', 24, { color: STAR }),
  mediumStarIcon: icon('star-filled', 50, { color: colors.gray }),
  verifiedBadgeIcon: verifiedBadge,
  filterIcon: icon('filter', 24, dark),
  sortIcon: icon('arrows-sort', 24, dark),
  phoneIcon: icon('phone', 24, dark),
  mapIcon: icon('map', 24, white),
  warningIcon: warning,

  smallTrophyIcon: icon('trophy-filled', 16, white),
  mediumTrophyIcon: icon('trophy-filled', 20, quiet),
  smallCalendarIcon: icon('calendar-filled', 16, white),
  lockIcon: icon('lock-filled', 16, white),
  eyeIcon: icon('eye-filled', 16, white),

  locationPinIcon: pin(48, SELECTED, dotSign),
  whiteLocationPinIcon: icon('map-pin', 32, white),
  targetIcon: target,
  fishingWaterPinIcon: pin(42, WATER, wavesSign),
  selectedFishingWaterPinIcon: pin(48, SELECTED, wavesSign),
  catchPinIcon: pin(42, CATCH, signOf(fishEmblem, CATCH)),
  selectedCatchPinIcon: pin(48, SELECTED, signOf(fishEmblem, SELECTED)),
  fishingSpotPinIcon: pin(42, SPOT, signOf(hookEmblem, SPOT)),
  selectedFishingSpotPinIcon: pin(48, SELECTED, signOf(hookEmblem, SELECTED)),

  avatarPlaceholderIcon: avatarPlaceholder,
  mediumWhitePlaceholderIcon: picturePlaceholder,
  waterIcon: icon('ripple', 32, { color: colors.grayDark, weight: 2 }),
  addCatchIcon: icon('fish', 25, quiet),
  addPostIcon: icon('edit', 25, quiet),
  addFishingSpotIcon: icon('hook', 25, quiet),

  ...levelBadges(),

  inviteFriendBadgeIcon: rewardBadge(friendsEmblem),
  addCatchBadgeIcon: rewardBadge(fishEmblem),
  addFishingTripBadgeDisabledIcon: rewardBadge(boatEmblem, false),
  addFishingSpotBadgeIcon: rewardBadge(spotEmblem),
  addReviewBadgeIcon: rewardBadge(starEmblem),
  addPostBadgeIcon: rewardBadge(postEmblem),

  firstRankIcon: medal(gold),
  secondRankIcon: medal(silver),
  thirdRankIcon: medal(bronze),
  defaultAnnouncementIcon: disc('speakerphone', 32, colors.secondaryLightest, {
    color: colors.secondaryLight,
    weight: 1.9,
  }),
};
