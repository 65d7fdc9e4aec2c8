import { EventManager } from '@/core/EventManager';
import { parseKind } from '@/data/models/ModelParser';
import { Notification } from '@/data/models/Notification';
import { User } from '@/data/models/User';
import { Share } from '@/navigation/Share';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { MainRouter } from './MainRouter';

const { navigation, opened } = recordNavigation();
const router = new MainRouter({ props: { navigation } });
EventManager.instance.observeMyProfileEvent(() => opened.push(['own profile']));

beforeEach(() => {
  opened.length = 0;
  User.currentUser = Object.assign(new User(), { uuid: 'ana' });
});

const catchDetails = ['CatchDetailsScene', { catchId: 'x' }];
const userPost = ['PostDetailsScene', { postId: 'x', type: 'user_post' }];
const waterPost = ['PostDetailsScene', { postId: 'x', type: 'fishing_water_post' }];
const water = ['FishingWaterDetailsScene', { fishingWaterId: 'x' }];
const profile = ['UserProfileScene', { userId: 'x' }];
const comments = (type: string) => ['CommentsScene', { type, id: 'x' }];

test.each<[type: string | undefined, id: string | undefined, screens: unknown[][]]>([
  ['user_profile', 'x', [profile]],
  ['user_profile', 'ana', [['own profile']]],
  ['catch_details', 'x', [catchDetails]],
  ['user_post_details', 'x', [userPost]],
  ['fishing_water_post_details', 'x', [waterPost]],
  ['fishing_spot_details', 'x', [['FishingSpotDetailsScene', { fishingSpotId: 'x' }]]],
  ['public_fishing_water_details', 'x', [water]],
  ['private_fishing_water_details', 'x', [water]],
  ['app_sharing', undefined, []],
  ['catch_details', 'catches/x', []],
  ['trip_details', 'x', []],
])('a link to %s %s', (type, entityId, screens) => {
  router.handleShareNavigation(Object.assign(new Share(), { type, entityId }));
  expect(opened).toEqual(screens);
});

test.each<[type: string, id: string, screens: unknown[][]]>([
  ['user_catch_add', 'x', [catchDetails]],
  ['user_record_catch_add', 'x', [catchDetails]],
  ['fishing_water_catch_add', 'x', [catchDetails]],
  ['fishing_water_record_catch_add', 'x', [catchDetails]],
  ['user_catch_like', 'x', [catchDetails]],
  ['catch_of_the_week', 'x', [catchDetails]],
  ['catch_of_the_month', 'x', [catchDetails]],
  ['user_post_add', 'x', [userPost]],
  ['fishing_water_post_add', 'x', [userPost]],
  ['user_post_like', 'x', [userPost]],
  ['user_catch_comment', 'x', [catchDetails, comments('catch')]],
  ['user_post_comment', 'x', [userPost, comments('user_post')]],
  ['fishing_water_post_comment', 'x', [waterPost, comments('fishing_water_post')]],
  ['user_follow', 'x', [profile]],
  ['referral_user', 'ana', [['own profile']]],
  ['fishing_trip_add', 'x', []],
])('a notification of %s about %s', (type, id, screens) => {
  const kind = parseKind(Notification.Type)(type);
  if (kind) router.handleNotificationNavigation(kind, id);
  expect(opened).toEqual(screens);
});
