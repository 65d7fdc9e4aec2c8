import { SceneTag } from '@/core/SceneTag';
import { Feed } from '@/data/models/Feed';
import { FishingWater } from '@/data/models/FishingWater';
import { Image } from '@/data/models/Image';
import { Notification } from '@/data/models/Notification';
import { User } from '@/data/models/User';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { NotificationsModels } from './NotificationsModels';
import { NotificationsPresenter } from './NotificationsPresenter';
import { NotificationsRouter } from './NotificationsRouter';

const { Type } = Notification;

const images = [Object.assign(new Image(), { uuid: 'i' })];
const ion = Object.assign(new User(), { uuid: 'ion', firstName: 'Ion', lastName: 'Popa' });
const snagov = Object.assign(new FishingWater(), { uuid: 'snagov', name: 'Lacul Snagov' });
const carp = Object.assign(new Feed(), { uuid: 'carp', type: Feed.Type.catch, images });
const post = Object.assign(new Feed(), { uuid: 'post', type: Feed.Type.userPost, images });
const waterPost = Object.assign(new Feed(), { uuid: 'wp', type: Feed.Type.fishingWaterPost });

const toIon = [SceneTag.UserProfileScene, { userId: 'ion' }];
const toSnagov = [SceneTag.FishingWaterDetailsScene, { fishingWaterId: 'snagov' }];
const toCarp = [SceneTag.CatchDetailsScene, { catchId: 'carp' }];
const toPost = [SceneTag.PostDetailsScene, { postId: 'post', type: 'user_post' }];
const toWaterPost = [SceneTag.PostDetailsScene, { postId: 'wp', type: 'fishing_water_post' }];
const toComments = (type: string, id: string) => [SceneTag.CommentsScene, { type, id }];

function tell(notification: Partial<Notification>) {
  const told = Object.assign(new Notification(), notification);
  const cell = new NotificationsPresenter(new NotificationsModels.Model()).cell(told);
  const whereTo = (press: (router: NotificationsRouter) => void) => {
    const { navigation, opened } = recordNavigation();
    press(new NotificationsRouter({ props: { navigation } }));
    return opened;
  };
  return {
    sentence: cell.texts.map(({ text }) => text).join(''),
    picture: cell.avatar ? 'avatar' : cell.waterPicture && 'water',
    showsFeed: cell.feedPicture !== undefined,
    row: whereTo((router) => router.navigateToSubject(told)),
    source: whereTo((router) => router.navigateToSource(told)),
  };
}

type Case = [Notification.Type, Feed | undefined, string, string | undefined, unknown[], unknown[]];

test.each<Case>([
  [Type.userFollow, undefined, 'Ion Popa a început să te urmărească.', 'avatar', [toIon], toIon],
  [Type.userCatchLike, carp, 'Ion Popa a apreciat captura ta.', 'avatar', [toCarp], toIon],
  [Type.userPostLike, post, 'Ion Popa a apreciat postarea ta.', 'avatar', [toPost], toIon],
  [
    Type.userCatchComment,
    carp,
    'Ion Popa a comentat la captura ta.',
    'avatar',
    [toCarp, toComments('catch', 'carp')],
    toIon,
  ],
  [
    Type.userPostComment,
    post,
    'Ion Popa a comentat la postarea ta.',
    'avatar',
    [toPost, toComments('user_post', 'post')],
    toIon,
  ],
  [Type.userCatchAdd, carp, 'Ion Popa a adăugat o nouă captură.', 'avatar', [toCarp], toIon],
  [
    Type.userRecordCatchAdd,
    carp,
    'Ion Popa a adăugat o nouă captură record.',
    'avatar',
    [toCarp],
    toIon,
  ],
  [Type.userPostAdd, post, 'Ion Popa a adăugat o nouă postare.', 'avatar', [toPost], toIon],
  [
    Type.fishingWaterCatchAdd,
    carp,
    'O nouă captură a fost adăugată în Lacul Snagov.',
    'water',
    [toCarp],
    toSnagov,
  ],
  [
    Type.fishingWaterRecordCatchAdd,
    carp,
    'O nouă captură record a fost adăugată în Lacul Snagov.',
    'water',
    [toCarp],
    toSnagov,
  ],
  [
    Type.fishingWaterPostAdd,
    waterPost,
    'O nouă postare a fost adăugată în Lacul Snagov.',
    'water',
    [toWaterPost],
    toSnagov,
  ],
  [
    Type.fishingWaterPostComment,
    waterPost,
    'Ion Popa a comentat la postarea ta.',
    'avatar',
    [toWaterPost, toComments('fishing_water_post', 'wp')],
    toIon,
  ],
  [
    Type.referralUser,
    undefined,
    'Ion Popa s-a înregistrat folosind link-ul tău de afiliat.',
    'avatar',
    [toIon],
    toIon,
  ],
  [Type.catchOfTheWeek, carp, 'Captura săptămânii', undefined, [toCarp], toIon],
  [Type.catchOfTheMonth, carp, 'Captura lunii', undefined, [toCarp], toIon],
])('%s', (type, feed, sentence, picture, row, source) => {
  expect(tell({ type, feed, sender: ion, fishingWater: snagov })).toEqual({
    sentence,
    picture,
    showsFeed: (feed?.images.length ?? 0) > 0,
    row,
    source: [source],
  });
});

test('whoever or whatever is gone opens nothing', () => {
  const { sentence, source } = tell({ type: Type.userCatchLike });
  expect([sentence, source]).toEqual(['Pescarul fantomă a apreciat captura ta.', []]);
  const kinds = Object.values(Type).map((type) => tell({ type }));
  expect(kinds.flatMap(({ row, source }) => [...row, ...source])).toEqual([]);
});
