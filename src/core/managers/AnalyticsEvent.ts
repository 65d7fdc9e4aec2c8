import { Configuration } from '@/core/Configuration';
import { User } from '@/data/models/User';
import { operatingSystem } from '@/platform/operatingSystem';

/** A press on one of the screens' controls. */
export class AnalyticsEvent {
  readonly currentUserId = User.currentUser?.uuid;
  readonly platform = operatingSystem;
  readonly appVersion = Configuration.instance.appVersionNumber;
  readonly appBuild = Configuration.instance.appBuildNumber;
  buttonName?: AnalyticsEvent.ButtonName;
  /** What a details screen shows. */
  entityType?: AnalyticsEvent.Entity.Type;
  entityId?: string;

  constructor(
    readonly type: AnalyticsEvent.Type,
    readonly screenName: AnalyticsEvent.ScreenName,
  ) {}

  /** Only what is known: an empty text is, an absent one isn't. */
  parameters(): Record<string, string> {
    const values = {
      current_user_id: this.currentUserId,
      screen_name: this.screenName,
      button_name: this.buttonName,
      app_platform: this.platform,
      app_version: this.appVersion,
      app_build: this.appBuild,
      entity_type: this.entityType,
      entity_id: this.entityId,
    };
    const known: Record<string, string> = {};
    for (const [key, value] of Object.entries(values)) if (value !== undefined) known[key] = value;
    return known;
  }
}

export namespace AnalyticsEvent {
  export enum Type {
    onPress = 'on_press',
  }

  export interface Entity {
    type: Entity.Type;
    id: string;
  }

  export namespace Entity {
    export enum Type {
      user = 'user',
      fishingWater = 'fishing_water',
      catch = 'catch',
      userPost = 'user_post',
      fishingWaterPost = 'fishing_water_post',
      fishingSpot = 'fishing_spot',
    }
  }

  export enum ScreenName {
    catchDetails = 'catch_details',
    catches = 'catches',
    feed = 'feed',
    fishingSpotDetails = 'fishing_spot_details',
    fishingSpots = 'fishing_spots',
    fishingWaterDetails = 'fishing_water_details',
    fishingWaters = 'fishing_waters',
    leaderboard = 'leaderboard',
    main = 'main',
    myBadges = 'my_badges',
    myProfile = 'my_profile',
    postDetails = 'post_details',
    userProfile = 'user_profile',
    userSettings = 'user_settings',
    bestCatches = 'best_catches',
  }

  export enum ButtonName {
    tabFeed = 'tab_feed',
    tabFishingWaters = 'tab_fishing_waters',
    tabAdd = 'tab_add',
    tabNotifications = 'tab_notifications',
    tabProfile = 'tab_profile',
    navigationLeaderboard = 'navigation_leaderboard',
    navigationBestCatches = 'navigation_best_catches',
    navigationSearch = 'navigation_search',
    navigationMap = 'navigation_map',
    navigationSettings = 'navigation_settings',
    navigationMore = 'navigation_more',
    tabAll = 'tab_all',
    tabFollowing = 'tab_following',
    tabWeekly = 'tab_weekly',
    tabMonthly = 'tab_monthly',
    headerLeaderboard = 'header_leaderboard',
    headerFilter = 'header_filter',
    headerSort = 'header_sort',
    headerAnnouncement = 'header_announcement',
    floatMap = 'float_map',
    floatShare = 'float_share',
    footerSeeMap = 'footer_see_map',
    infoCatches = 'info_catches',
    infoPosts = 'info_posts',
    infoFollowers = 'info_followers',
    infoFollowing = 'info_following',
    actionInvite = 'action_invite',
    actionEdit = 'action_edit',
    actionShare = 'action_share',
    alertActionShare = 'alert_action_share',
    actionFollow = 'action_follow',
    actionLike = 'action_like',
    actionComment = 'action_comment',
    actionLikeCount = 'action_like_count',
    actionReviewCount = 'action_review_count',
    actionRating = 'action_rating',
    actionAddCatch = 'action_add_catch',
    actionAddPost = 'action_add_post',
    actionAddFishingSpot = 'action_add_fishing_spot',
    actionAddFishingTrip = 'action_add_fishing_trip',
    cellMyBadges = 'cell_my_badges',
    cellUserLevel = 'cell_user_level',
    cellSeeAllPersonalRecords = 'cell_see_all_personal_records',
    cellSeeAllCatches = 'cell_see_all_catches',
    cellSeeAllPosts = 'cell_see_all_posts',
    cellSeeAllFishingSpots = 'cell_see_all_fishing_spots',
    cellAddPersonalRecord = 'cell_add_personal_record',
    cellAddCatch = 'cell_add_catch',
    cellAddPost = 'cell_add_post',
    cellAddFishingSpot = 'cell_add_fishing_spot',
    cellPersonalRecordDetails = 'cell_personal_record_details',
    cellCatchDetails = 'cell_catch_details',
    cellPostDetails = 'cell_post_details',
    cellMap = 'cell_map',
    cellMapDirections = 'cell_map_directions',
    cellFloatingMap = 'cell_floating_map',
    cellCommentDetails = 'cell_comment_details',
    cellReadAllComments = 'cell_read_all_comments',
    cellCommentInput = 'cell_comment_input',
    cellAddComment = 'cell_add_comment',
    cellReviewDetails = 'cell_review_details',
    cellReadAllReviews = 'cell_read_all_reviews',
    cellAddReview = 'cell_add_review',
    cellPosts = 'cell_posts',
    cellCatches = 'cell_catches',
    cellRegulations = 'cell_regulations',
    cellSchedule = 'cell_schedule',
    cellInactivePeriods = 'cell_inactive_periods',
    cellServices = 'cell_services',
    cellSpecies = 'cell_species',
    cellFishingSpots = 'cell_fishing_spots',
    cellHistoryPoints = 'cell_history_points',
    cellPushNotifications = 'cell_push_notifications',
    cellBlockedUsers = 'cell_blocked_users',
    cellTermsAndConditions = 'cell_terms_and_conditions',
    cellPrivacyPolicy = 'cell_privacy_policy',
    cellShareApp = 'cell_share_app',
    cellReportProblem = 'cell_report_problem',
    cellLogout = 'cell_logout',
    cellRemoveAccount = 'cell_remove_account',
  }
}
