import { colors } from '../../src/ui/kit/styles/colors';
import { drawing, type Drawing } from './drawing';
import { icon, iconAt } from './icons';

const dark = { color: colors.primaryDarker };
const white = { color: colors.white };
const gray = { color: colors.grayDarker };

const TIERS = { Bronze: colors.bronze, Silver: colors.silver, Gold: colors.gold };
const KINDS = { Hook: 'fish-hook', Rod: 'route', Fish: 'fish', Fisherman: 'user' };

function disc(name: string, size: number, color: string): Drawing {
  const inner = size * 0.6;
  return drawing(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${color}"/>`,
    iconAt(name, (size - inner) / 2, (size - inner) / 2, inner, white),
  );
}

function pin(name: string, color: string): Drawing {
  return drawing(
    32,
    40,
    `<path d="M16 40C10 31 2 25 2 15a14 14 0 0 1 28 0c0 10-8 16-14 25z" fill="${color}"/>`,
    iconAt(name, 8, 7, 16, white),
  );
}

function scene(name: string): Drawing {
  return drawing(
    375,
    375,
    `<rect width="375" height="375" fill="${colors.primaryLightest}"/>`,
    iconAt(name, 112, 112, 150, { color: colors.primary, weight: 1 }),
  );
}

function logo(color: string): Drawing {
  return drawing(
    192,
    60,
    iconAt('fish', 0, 6, 48, { color }),
    `<text x="56" y="42" font-family="Manrope" font-weight="800" font-size="36" fill="${color}">Lumaro</text>`,
  );
}

function levelBadges(): Record<string, Drawing> {
  const badges: Record<string, Drawing> = {};
  for (const [kind, name] of Object.entries(KINDS)) {
    for (const [tier, color] of Object.entries(TIERS)) {
      badges[`small${tier}${kind}Icon`] = disc(name, 24, color);
      badges[`large${tier}${kind}Icon`] = disc(name, 80, color);
    }
    badges[`largeGray${kind}Icon`] = disc(name, 80, colors.gray);
  }
  return badges;
}

/** Every picture of the app by its name in the style table. */
export const pictures: Record<string, Drawing> = {
  whiteLogoTextIcon: logo(colors.white),
  primaryLogoTextIcon: logo(colors.primary),
  onboardingFirstImage: scene('fish'),
  onboardingSecondImage: scene('map'),
  onboardingThirdImage: scene('star'),
  onboardingNotificationPermissionsImage: scene('bell'),
  onboardingLocationPermissionsImage: scene('map-pin'),
  facebookIcon: disc('user', 28, '#1877f2'),
  googleIcon: disc('user', 28, '#4285f4'),
  appleIcon: disc('user', 28, colors.black),
  mailIcon: icon('mail', 28, dark),
  backArrowIcon: icon('arrow-left', 24, dark),
  normalCheckIcon: icon('check', 24, { color: colors.green }),
  errorCheckIcon: icon('alert-circle', 24, { color: colors.secondaryLight }),
  disabledCheckIcon: icon('check', 24, { color: colors.gray }),
  showIcon: icon('eye', 24, gray),
  hideIcon: icon('eye-off', 24, gray),
  moreIcon: icon('dots', 24, dark),
  likedIcon: icon('heart', 32, { color: colors.secondaryLight, fill: colors.secondaryLight }, 2),
  likeIcon: icon('heart', 32, dark, 2),
  commentIcon: icon('message-circle', 32, dark, 2),
  shareIcon: icon('share-2', 32, dark, 2),
  smallTrophyIcon: icon('trophy', 16, dark),
  mediumTrophyIcon: icon('trophy', 20, gray),
  bigTrophyIcon: icon('trophy', 48, dark),
  chatIcon: icon('messages', 24, dark),
  mediumUsersIcon: icon('users', 24, dark),
  avatarPlaceholderIcon: icon('user', 64, { color: colors.grayDark }, 12),
  searchIcon: icon('search', 24, dark),
  disclosureIcon: icon('chevron-right', 16, dark),
  lockIcon: icon('lock', 16, white),
  eyeIcon: icon('eye', 16, white),
  locationPinIcon: pin('map-pin', colors.secondaryLight),
  whiteLocationPinIcon: icon('map-pin', 32, white),
  targetIcon: icon('current-location', 50, dark),
  fishingWaterPinIcon: pin('ripple', colors.primary),
  selectedFishingWaterPinIcon: pin('ripple', colors.secondaryLight),
  sendIcon: icon('send', 24, dark),
  distanceIcon: icon('route', 24, dark),
  starIcon: icon('star', 24, { color: colors.gold, fill: colors.gold }),
  mediumStarIcon: icon('star', 50, { color: colors.gray, fill: colors.gray }),
  mapIcon: icon('map', 24, white),
  mediumMapIcon: icon('map', 24, dark),
  cameraIcon: icon('camera', 25, gray),
  deleteIcon: disc('x', 25, colors.secondaryLight),
  selectedCheckmarkIcon: disc('check', 20, colors.primaryDarker),
  unselectedCheckmarkIcon: icon('circle', 20, { color: colors.gray }),
  showFillIcon: disc('eye', 32, colors.greenLight),
  lockFillIcon: disc('lock', 32, colors.secondaryLight),
  verifiedBadgeIcon: icon('rosette-discount-check', 16, { color: colors.primaryLight }),
  filterIcon: icon('filter', 24, dark),
  sortIcon: icon('arrows-sort', 24, dark),
  warningIcon: icon('alert-triangle', 24, { color: colors.yellowDark }),
  waterIcon: icon('ripple', 32, { color: colors.grayDark }),
  feedTabIcon: icon('news', 24, dark),
  fishingWatersTabIcon: icon('ripple', 24, dark),
  addTabIcon: disc('plus', 64, colors.primaryDarker),
  notificationsTabIcon: icon('bell', 24, dark),
  profileTabIcon: icon('user', 24, dark),
  editIcon: icon('edit', 28, dark),
  editFillCircleIcon: disc('pencil', 32, colors.primaryDarker),
  fishIcon: icon('fish', 28, dark),
  hookIcon: icon('fish-hook', 28, dark),
  smallCloseIcon: icon('x', 20, dark),
  mediumCloseIcon: icon('x', 24, dark),
  bigCloseIcon: disc('x', 40, colors.primaryDarker),
  catchPinIcon: pin('fish', colors.primary),
  selectedCatchPinIcon: pin('fish', colors.secondaryLight),
  fishingSpotPinIcon: pin('fish-hook', colors.primary),
  selectedFishingSpotPinIcon: pin('fish-hook', colors.secondaryLight),
  phoneIcon: icon('phone', 24, dark),
  ...levelBadges(),
  inviteFriendBadgeIcon: disc('user-plus', 108, colors.primary),
  addCatchBadgeIcon: disc('fish', 108, colors.primary),
  addFishingTripBadgeIcon: disc('calendar', 108, colors.primary),
  addFishingTripBadgeDisabledIcon: disc('calendar', 108, colors.gray),
  addFishingSpotBadgeIcon: disc('fish-hook', 108, colors.primary),
  addReviewBadgeIcon: disc('star', 108, colors.primary),
  addPostBadgeIcon: disc('edit', 108, colors.primary),
  settingsIcon: icon('settings', 24, dark),
  addCatchIcon: icon('fish', 25, gray),
  addPostIcon: icon('edit', 25, gray),
  addFishingSpotIcon: icon('fish-hook', 25, gray),
  mediumWhitePlaceholderIcon: icon('photo', 32, white),
  firstRankIcon: disc('star', 16, colors.gold),
  secondRankIcon: disc('star', 16, colors.silver),
  thirdRankIcon: disc('star', 16, colors.bronze),
  defaultAnnouncementIcon: disc('speakerphone', 32, colors.secondaryLight),
  smallCalendarIcon: icon('calendar', 16, dark),
  smallBadgeIcon: icon('award', 24, dark),
};
