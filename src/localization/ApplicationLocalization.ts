/*
 * Gathers shared texts behind one object, so that screens ask for a property instead of a string
 * key. The map has three kinds of entry: a plain key for a fixed text, `withValues` for a text
 * that takes values, and `countPhrase` for a text whose wording depends on a count.
 * `localizedTexts` turns the map into the object kept in `instance`, once, when the class is
 * evaluated. The count phrases do their own lookup in `localizedStrings` each time they are
 * called, and use `formatString` when the number has to appear in the text.
 */
import { formatString, localizedStrings, type TextKey } from './localizedStrings';
import { localizedTexts, withValues } from './localizedTexts';

/**
 * For values that a caller may hold either as a raw number or as text already formatted, such as
 * 1234 or '1.234'. Prices and most counts accept both. Points are typed as `number` alone, and
 * names, weights and lengths as `string` alone, so a weight has to be turned into text before it
 * is passed.
 */
type Value = string | number;

/** The texts that several screens share. */
export class ApplicationLocalization {
  /**
   * A property's name does not always match its key: `shareFishingWaterDetailsTitle` reads
   * 'Share.private.fishing.water.details.title', and `feedShareAccessibilityLabel` reads
   * 'Feed.floating.button.accessibility.label'. Look the key up here rather than derive it. The
   * tuple given to `withValues` sets how many values a text takes, their types and their order.
   * Its labels are just for the reader: weight and unit are both strings, so swapping them still
   * compiles. The tuple is also gone at run time, so when a translation gains or loses a value,
   * the tuple has to be changed by hand along with it.
   */
  static readonly instance = localizedTexts({
    // Alert titles and answers
    errorTitle: 'Error.title',
    okTitle: 'OK.title',
    cancelTitle: 'Cancel.title',
    yesTitle: 'Yes.title',
    noTitle: 'No.title',
    retryTitle: 'Retry.title',
    sendTitle: 'Send.title',

    // Action and button titles
    reportTitle: 'Report.title',
    shareTitle: 'Share.title',
    editTitle: 'Edit.title',
    deleteTitle: 'Delete.title',
    saveTitle: 'Save.title',
    followTitle: 'Follow.title',
    unfollowTitle: 'Unfollow.title',
    blockTitle: 'Block.title',
    unblockTitle: 'Unblock.title',
    detailsTitle: 'Details.title',
    readMoreTitle: 'Read.more.title',
    readTitle: 'Read.title',
    callTitle: 'Call.title',
    claimTitle: 'Claim.title',
    suggestTitle: 'Suggest.title',
    requestTitle: 'Request.title',
    requestAppointmentTitle: 'Request.appointment.title',
    mapDirectionsTitle: 'Map.directions.title',
    seeMapTitle: 'See.map.title',
    seeCatchTitle: 'See.catch.title',
    seePostTitle: 'See.post.title',
    seeHistoryPointsTitle: 'See.history.points.title',
    chooseTitle: 'Choose.title',
    chooseLocationTitle: 'Choose.location.title',
    addReviewTitle: 'Add.review.title',
    addImageTitle: 'Add.image.title',
    photoLibraryTitle: 'Photo.library.title',
    choosePhotoLibraryTitle: 'Choose.photo.library.title',
    cameraTitle: 'Camera.title',
    revealLocationActionTitle: 'Reveal.location.action.title',
    hideLocationActionTitle: 'Hide.location.action.title',

    // Titles of things, fields and states
    speciesTitle: 'Species.title',
    weightTitle: 'Weight.title',
    lengthTitle: 'Length.title',
    catchTitle: 'Catch.title',
    catchesTitle: 'Catches.title',
    postsTitle: 'Posts.title',
    fishingSpotTitle: 'Fishing.spot.title',
    fishingSpotsTitle: 'Fishing.spots.title',
    fishingWaterTitle: 'Fishing.water.title',
    followersTitle: 'Followers.title',
    followingTitle: 'Following.title',
    captureMomentTitle: 'Capture.moment.title',
    secretLocationTitle: 'Secret.location.title',
    visibleLocationTitle: 'Visible.location.title',
    recordTitle: 'Record.title',
    settingsTitle: 'Settings.title',
    inactivePeriodsTitle: 'Inactive.periods.title',
    dailyScheduleTitle: 'Daily.schedule.title',
    nonstopTitle: 'Nonstop.title',
    closedTitle: 'Closed.title',
    riverTitle: 'River.title',
    lakeTitle: 'Lake.title',
    romaniaTitle: 'Romania.title',
    noFishingWaterTitle: 'No.fishing.water.title',
    ghostFishermanName: 'Ghost.fisherman.name',
    iOSTitle: 'iOS.title',
    androidTitle: 'Android.title',

    // Notices and sentence pieces
    noInternetConnectionTitle: 'No.internet.connection.title',
    noInternetConnectionText: 'No.internet.connection.text',
    underDevelopmentFunctionalityTitle: 'Under.development.functionality.title',
    underDevelopmentFunctionalityMessage: 'Under.development.functionality.message',
    supportedImageFormatsText: 'Supported.image.formats.text',
    fishingWaterRiverSingleCountyText: 'Fishing.water.river.single.county.text',
    fishingWaterRiverMultipleCountiesText: 'Fishing.water.river.multiple.counties.text',
    fishingWaterLakeSingleCountyText: 'Fishing.water.lake.single.county.text',
    fishingWaterLakeMultipleCountiesText: 'Fishing.water.lake.multiple.counties.text',
    dotText: 'Dot.text',
    ellipsisText: 'Ellipsis.text',

    // Sign-in footer
    authenticationFooterText: 'Authentication.footer.text',
    termsAndConditionsText: 'Authentication.terms.and.conditions.text',
    andText: 'Authentication.and.text',
    privacyPolicyText: 'Authentication.privacy.policy.text',

    // Formatted values
    weightText: withValues<[weight: string, unit: string]>('Weight.text'),
    undefinedWeightText: 'Undefined.weight.text',
    lengthText: withValues<[length: string, unit: string]>('Length.text'),
    undefinedLengthText: 'Undefined.length.text',
    priceText: withValues<[price: Value, currency: string]>('Price.text'),
    periodText: withValues<[start: string, end: string]>('Period.text'),
    ratingReviewCount: withValues<[rating: string, reviewCount: Value]>('Rating.review.count'),
    fishingWatersCountTitle: withValues<[count: Value]>('Fishing.waters.count.title'),
    catchesCountTitle: withValues<[count: Value]>('Catches.count.title'),
    postsCountTitle: withValues<[count: Value]>('Posts.count.title'),
    personalRecordsCountTitle: withValues<[count: Value]>('Personal.records.count.title'),
    fishingSpotsCountTitle: withValues<[count: Value]>('Fishing.spots.count.title'),
    claimFishingWaterEmailSubject: withValues<[name: string]>('Claim.fishing.water.email.subject'),
    suggestFishingWaterEmailSubject: withValues<[name: string]>(
      'Suggest.fishing.water.email.subject',
    ),

    // Count phrases
    catchDetailsLikeCount: countPhrase(
      'Catch.details.no.likes.text',
      'Catch.details.one.like.text',
      'Catch.details.multiple.likes.text',
    ),
    catchDetailsCommentCount: countPhrase(
      'Catch.details.no.comments.text',
      'Catch.details.one.comment.text',
      'Catch.details.multiple.comments.text',
    ),
    postDetailsLikeCount: countPhrase(
      'Post.details.no.likes.text',
      'Post.details.one.like.text',
      'Post.details.multiple.likes.text',
    ),
    postDetailsCommentCount: countPhrase(
      'Post.details.no.comments.text',
      'Post.details.one.comment.text',
      'Post.details.multiple.comments.text',
    ),
    fishingSpotDetailsReviewCount: countPhrase(
      'Fishing.spot.details.no.reviews.text',
      'Fishing.spot.details.one.review.text',
      'Fishing.spot.details.multiple.reviews.text',
    ),

    // Relative time
    nowTime: 'Now.time',
    pastTime: withValues<[elapsedTime: string]>('Past.time'),
    scheduledTime: withValues<[elapsedTime: string]>('Scheduled.time'),

    // Levels
    bronzeHookTitle: 'Bronze.hook.title',
    bronzeRodTitle: 'Bronze.rod.title',
    bronzeFishTitle: 'Bronze.fish.title',
    bronzeFishermanTitle: 'Bronze.fisherman.title',
    silverHookTitle: 'Silver.hook.title',
    silverRodTitle: 'Silver.rod.title',
    silverFishTitle: 'Silver.fish.title',
    silverFishermanTitle: 'Silver.fisherman.title',
    goldHookTitle: 'Gold.hook.title',
    goldRodTitle: 'Gold.rod.title',
    goldFishTitle: 'Gold.fish.title',
    goldFishermanTitle: 'Gold.fisherman.title',
    levelPointsTitle: withValues<[title: string, points: number]>('Level.points.title'),

    // Experience
    experiencePointsTitle: withValues<[title: string, points: number]>('Experience.points.title'),
    experienceInviteFriendTitle: 'Experience.invite.friend.title',
    experienceAddCatchTitle: 'Experience.add.catch.title',
    experienceAddFishingTripTitle: 'Experience.add.fishing.trip.title',
    experienceAddFishingSpotTitle: 'Experience.add.fishing.spot.title',
    experienceAddReviewTitle: 'Experience.add.review.title',
    experienceAddPostTitle: 'Experience.add.post.title',
    experienceInviteUserTypeText: 'Experience.invite.user.type.text',
    experienceAddCatchTypeText: 'Experience.add.catch.type.text',
    experienceAddPostTypeText: 'Experience.add.post.type.text',
    experienceAddFishingSpotTypeText: 'Experience.add.fishing.spot.type.text',
    experienceAddReviewTypeText: 'Experience.add.review.type.text',
    experiencePointsWonText: withValues<[points: number]>('Experience.points.won.text'),
    experienceSharePointsWonAlertTitle: withValues<[points: number]>(
      'Experience.share.points.won.alert.title',
    ),
    experienceShareCatchAlertMessage: 'Experience.share.catch.alert.message',
    experienceSharePostAlertMessage: 'Experience.share.post.alert.message',
    experienceShareFishingSpotAlertMessage: 'Experience.share.fishing.spot.alert.message',
    experienceShareReviewAlertMessage: 'Experience.share.review.alert.message',
    experiencePointCountTitle: withValues<[points: number]>('Experience.point.count.title'),
    remainingPoints: withValues<[points: number]>('Remaining.points.to.next.level.title'),
    maximumLevelAchievedText: 'Maximum.level.achieved.text',

    // Share texts
    shareAppTitle: 'Share.app.title',
    shareAppMessage: 'Share.app.message',
    shareMyProfileTitle: 'Share.my.profile.title',
    shareMyProfileMessage: 'Share.my.profile.message',
    shareUserProfileTitle: withValues<[name: string]>('Share.user.profile.title'),
    shareUserProfileMessage: 'Share.user.profile.message',
    shareMyCatchDetailsTitle: 'Share.my.catch.details.title',
    shareMyCatchDetailsMessage: 'Share.my.catch.details.message',
    shareCatchDetailsTitle: withValues<[name: string]>('Share.catch.details.title'),
    shareCatchDetailsMessage: 'Share.catch.details.message',
    shareMyPostDetailsTitle: 'Share.my.post.details.title',
    shareMyPostDetailsMessage: 'Share.my.post.details.message',
    shareUserPostDetailsTitle: withValues<[name: string]>('Share.user.post.details.title'),
    shareUserPostDetailsMessage: 'Share.user.post.details.message',
    shareFishingWaterPostDetailsTitle: withValues<[name: string]>(
      'Share.fishing.water.post.details.title',
    ),
    shareFishingWaterPostDetailsMessage: 'Share.fishing.water.post.details.message',
    shareMyFishingSpotDetailsTitle: 'Share.my.fishing.spot.details.title',
    shareMyFishingSpotDetailsMessage: 'Share.my.fishing.spot.details.message',
    shareFishingSpotDetailsTitle: withValues<[name: string]>('Share.fishing.spot.details.title'),
    shareFishingSpotDetailsMessage: 'Share.fishing.spot.details.message',
    sharePublicFishingWaterDetailsTitle: withValues<[name: string]>(
      'Share.public.fishing.water.details.title',
    ),
    sharePublicFishingWaterDetailsMessage: 'Share.public.fishing.water.details.message',
    shareFishingWaterDetailsTitle: withValues<[name: string]>(
      'Share.private.fishing.water.details.title',
    ),
    shareFishingWaterDetailsMessage: 'Share.private.fishing.water.details.message',

    // Delete confirmations
    catchDeleteConfirmationTitle: 'Catch.delete.confirmation.title',
    catchDeleteConfirmationMessage: 'Catch.delete.confirmation.message',
    postDeleteConfirmationTitle: 'Post.delete.confirmation.title',
    postDeleteConfirmationMessage: 'Post.delete.confirmation.message',
    fishingSpotDeleteConfirmationTitle: 'Fishing.spot.delete.confirmation.title',
    fishingSpotDeleteConfirmationMessage: 'Fishing.spot.delete.confirmation.message',
    commentDeleteConfirmationTitle: 'Comment.delete.confirmation.title',
    commentDeleteConfirmationMessage: 'Comment.delete.confirmation.message',
    reviewDeleteConfirmationTitle: 'Review.delete.confirmation.title',
    reviewDeleteConfirmationMessage: 'Review.delete.confirmation.message',

    // Weekdays
    mondayTitle: 'Monday.title',
    tuesdayTitle: 'Tuesday.title',
    wednesdayTitle: 'Wednesday.title',
    thursdayTitle: 'Thursday.title',
    fridayTitle: 'Friday.title',
    saturdayTitle: 'Saturday.title',
    sundayTitle: 'Sunday.title',

    // Accessibility labels
    actionAlertAccessibilityLabel: 'Action.alert.accessibility.label',
    actionSheetAccessibilityLabel: 'Action.sheet.accessibility.label',
    listAccessibilityLabel: 'List.accessibility.label',
    catchCellAccessibilityLabel: 'Catch.cell.accessibility.label',
    postCellAccessibilityLabel: 'Post.cell.accessibility.label',
    likeAccessibilityLabel: 'Like.accessibility.label',
    commentAccessibilityLabel: 'Comment.accessibility.label',
    shareAccessibilityLabel: 'Share.accessibility.label',
    seeCatchAccessibilityLabel: 'See.catch.accessibility.label',
    seePostAccessibilityLabel: 'See.post.accessibility.label',
    likeCountAccessibilityLabel: 'Like.count.accessibility.label',
    commentCountAccessibilityLabel: 'Comment.count.accessibility.label',
    imageAccessibilityLabel: 'Image.accessibility.label',
    locationAccessibilityLabel: 'Location.accessibility.label',
    moreAccessibilityLabel: 'More.accessibility.label',
    avatarImageAccessibilityLabel: 'Avatar.image.accessibility.label',
    nameAccessibilityLabel: 'Name.accessibility.label',
    feedShareAccessibilityLabel: 'Feed.floating.button.accessibility.label',
    feedActiveUsersAccessibilityLabel: 'Feed.active.users.accessibility.label',
    activeUsersAccessibilityLabel: 'Active.users.accessibility.label',
    bestCatchesAccessibilityLabel: 'Best.catches.accessibility.label',
    disclosureAccessibilityLabel: 'Disclosure.accessibility.label',
    announcementsAccessibilityLabel: 'Announcements.accessibility.label',
    announcementAccessibilityLabel: 'Announcement.accessibility.label',
    feedAccessibilityLabel: 'Feed.accessibility.label',
    privacyPolicyAccessibilityLabel: 'Privacy.policy.accessibility.label',
    termsAndConditionsyAccessibilityLabel: 'Terms.and.conditions.accessibility.label',
  });
}

/**
 * Makes a function that picks one of three texts by count. With the like keys of a catch, 0 gives
 * the text of 'Catch.details.no.likes.text', 1 gives that of 'Catch.details.one.like.text', and 5
 * gives that of 'Catch.details.multiple.likes.text' with 5 handed to it. This has to stay a
 * function declaration: the class above calls it while its static field is being set, which works
 * because declarations are hoisted. As a `const` arrow function in this place it would throw a
 * ReferenceError when the module loads.
 */
function countPhrase(zero: TextKey, one: TextKey, other: TextKey) {
  // The returned function holds on to the three keys, not to their texts, and looks a text up at
  // the moment of the call. Building `instance` therefore reads none of these phrases, and a call
  // reads just the one it needs. The keys are typed as `TextKey`, so a misspelt one is caught by
  // the type checker. Their order is not: all three parameters have the same type, and swapping
  // two of them would compile and show the wrong wording.
  return (count: number) => {
    // Zero has a sentence of its own, so a screen can pass the count as it is, with no separate
    // check for an empty list. The text is returned without formatting, so a placeholder put into
    // it would be shown as written.
    if (count === 0) return localizedStrings[zero];
    // Also returned without formatting: the translation has to spell out the one itself, in words
    // or as a digit. The comparison is strict, so 1.5 does not count as one and goes on to the
    // last case.
    if (count === 1) return localizedStrings[one];
    // Takes whatever is left: 2 and above, but also a negative number, a fraction or NaN, since
    // the two checks before it match exactly 0 and 1. This is the one branch that passes the count
    // on, so the third text is the one that needs a place for it. The count goes in as a number,
    // which leaves the way it is written, such as any grouping of digits, to `formatString`.
    return formatString(localizedStrings[other], count);
  };
}
