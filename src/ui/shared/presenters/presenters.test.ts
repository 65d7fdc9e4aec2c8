/*
 * Checks what the presenters make of plain models: names, image chains, folded descriptions, share
 * texts and relative times. It also covers how the cell models behave on an update. The setup
 * points storage at a short local address and signs in a user with the uuid "me", and many
 * expected values depend on these two. The texts are compared in Romanian.
 */
import { Configuration } from '@/core/Configuration';
import { fill } from '@/core/helpers/fill';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { Feed } from '@/data/models/Feed';
import { FishingSpot } from '@/data/models/FishingSpot';
import { FishingWater } from '@/data/models/FishingWater';
import { Image } from '@/data/models/Image';
import { User } from '@/data/models/User';
import { localizedTimeAgo } from '@/localization/localizedTimeAgo';
import type { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { CardState } from '../cards/CardStates';
import { CatchCell } from '../cards/CatchCell';
import { CommentCell } from '../comments/CommentCell';
import { CatchPresenter } from './CatchPresenter';
import { FishingSpotPresenter } from './FishingSpotPresenter';
import { PostPresenter } from './PostPresenter';
import { UserPresenter } from './UserPresenter';

const { Dimension } = ComponentsStyle.AvatarImageView;
const user = (fields: Partial<User>) => Object.assign(new User(), fields);
/**
 * The default uuid shows up in the expected storage addresses; fields given by a test override it.
 */
const feed = (fields: Partial<Feed>) => Object.assign(new Feed(), { uuid: 'feed', ...fields });

beforeAll(() => {
  TaskConfigurator.instance.environment = TaskEnvironment.development;
  // chain() recognises stored copies by this prefix, so the two must change together.
  Configuration.instance.firebaseStorageBaseUrl = '/files';
  Configuration.instance.firebaseStorageBucketName = 'bucket';
  // A user built with the uuid "me" therefore counts as the current one in the share test.
  User.currentUser = user({ uuid: 'me', firstName: 'Ana' });
});

// The columns are the case, the fields of the user, the expected name and the expected initials.
// Undefined fields stand for no user at all, unlike the empty object in the last row.
test.each<[string, Partial<User> | undefined, string | undefined, string | undefined]>([
  ['nobody', undefined, 'Pescarul fantomă', undefined],
  ['both names', { firstName: 'ana', lastName: 'pop', username: 'x' }, 'ana pop', 'AP'],
  ['the last name', { firstName: '', lastName: 'pop' }, 'pop', 'P'],
  ['the user name', { username: '🎣ion' }, '🎣ion', '🎣'],
  ['nothing', {}, undefined, undefined],
])('names a user with %s', (_, fields, name, initials) => {
  const presenter = new UserPresenter();
  const person = fields && user(fields);
  expect([presenter.name(person), presenter.initials(person)]).toEqual([name, initials]);
});

/** The sizes in the order in which they are tried; a picture of the app is "placeholder". */
function chain({ image, fallbacks }: FallbackImage): string[] {
  // Whatever does not come from storage reads as "placeholder", a picked file included. That is
  // why the test of picked photos compares the source itself.
  return [image, ...fallbacks].map(({ source }) =>
    typeof source === 'object' && 'uri' in source && source.uri.startsWith('/files')
      ? source.uri.replace('/files/bucket/', '')
      : 'placeholder',
  );
}

it('shows the copies of a photo from the smallest that will do to the placeholder', () => {
  const item = feed({ images: [new Image('p')] });
  const presenter = new CatchPresenter();
  const photo = 'catches/feed/images/p/p';
  // The original is last but one because it was asked for; its address has no size at the end.
  expect(presenter.images(item, true).map(chain)).toEqual([
    [`${photo}_600x600`, `${photo}_1024x1024`, photo, 'placeholder'],
  ]);
  // The gallery turns the order round: the original comes first, and the 2048 copy is the
  // fallback.
  expect(presenter.galleryImages(item).map(chain)).toEqual([
    [photo, `${photo}_2048x2048`, 'placeholder'],
  ]);
  expect(presenter.coverImage(feed({}))).toBeUndefined();
});

it('shows a picked photo from its file, and others the uploaded one', () => {
  // A photo with both a file and an id, as it is while a form is open.
  const picked = Object.assign(new Image('p'), { uri: 'file:///photo.jpg' });
  const presenter = new CatchPresenter();
  const [slot] = presenter.editImages(feed({}), [picked]);
  // The file wins over the storage address.
  expect(slot?.image.source).toEqual({ uri: 'file:///photo.jpg' });
  const { imageUrl } = presenter.share(feed({ images: [picked] }));
  // The same photo is shared by its storage address, since a path on this device means nothing on
  // another.
  expect(imageUrl).toBe('/files/bucket/catches/feed/images/p/p_1024x1024');
});

// The columns are the length, whether the card was unfolded, and whether the text shows whole. The
// first two rows sit on either side of the limit, and the third shows that unfolding lifts it.
test.each<[number, boolean | undefined, boolean]>([
  [200, undefined, true],
  [201, undefined, false],
  [201, true, true],
])('a description of %d characters, unfolded: %s, shows whole: %s', (length, unfolded, isWhole) => {
  const card = new PostPresenter().cellModel(
    feed({ description: 'x'.repeat(length) }),
    unfolded ? Object.assign(new CardState(), { showFullDescription: true }) : undefined,
  );
  expect(card.description?.showFullText).toBe(isWhole);
});

it('leaves no room for a description of blank lines', () => {
  // White space alone counts as no description.
  const { description } = new PostPresenter().cellModel(feed({ description: ' \n\n ' }));
  expect(description).toBeUndefined();
});

it('shares in words that fit who shares what', () => {
  const water = Object.assign(new FishingWater(), { name: 'Snagov' });
  const titles = [
    new CatchPresenter().share(feed({ user: user({ uuid: 'me' }) })),
    new CatchPresenter().share(feed({ user: user({ uuid: 'ion', firstName: 'Ion' }) })),
    new CatchPresenter().share(feed({ user: user({ uuid: 'ion' }) })),
    new PostPresenter().share(feed({ type: Feed.Type.fishingWaterPost, fishingWater: water })),
  ].map(({ title }) => title);
  // The third author has a uuid but no name. That is not a ghost, so the title is undefined
  // instead of naming one.
  expect(titles).toEqual([
    'Vezi captura adăugată de mine în aplicația Lumaro.',
    'Vezi captura adăugată de Ion în aplicația Lumaro.',
    undefined,
    'Vezi postarea adăugată de Snagov în aplicația Lumaro.',
  ]);
});

it('rates a spot with one decimal, under its own name and picture', () => {
  const spot = Object.assign(new FishingSpot(), { uuid: 's', name: 'Ponton', rating: 4 });
  // No user is set: the name on the card has to come from the spot.
  const card = new FishingSpotPresenter().cellModel(Object.assign(spot, { reviewCount: 3 }));
  expect(card).toMatchObject({
    rating: expect.stringMatching(/^4[.,]0 \(3\)$/),
    user: { name: 'Ponton', location: undefined },
  });
});

// A model on screen is updated in place from a fresh one. What the presenter supplies must follow
// the fresh model, while the link to the view must survive, as the fresh model has none.
it('keeps the view of a card through an update, and follows photos that come and go', () => {
  const presenter = new CatchPresenter();
  const model = (images: Image[]) =>
    presenter.cellModel(feed({ images, likeCount: images.length }));
  const shown = model([]);
  const view = new CatchCell({ model: shown, onAction: () => {} });
  shown.cellInterface = view;
  shown.updateWith(model([new Image('a'), new Image('b')]));
  expect(shown.images?.images).toHaveLength(2);
  expect(shown.likeCount).toBe(2);
  shown.updateWith(model([]));
  // Going back to no photos must remove the slider model, not leave it with the old pictures.
  expect(shown.images).toBeUndefined();
  expect(shown.cellInterface).toBe(view);
});

it('forgets on an update what the fresh comment does not have', () => {
  // A function, so that each model gets an avatar of its own. With a shared one the gold border
  // set below would be on the fresh model too.
  const avatar = () => new UserPresenter().avatarImageViewModel(Dimension.medium, undefined);
  const shown = fill(new CommentCell.Model(avatar()), { name: 'Ion', text: 'Frumos!' });
  fill(shown.avatar, { borderColor: 'gold' });
  shown.updateWith(fill(new CommentCell.Model(avatar()), { text: 'Frumos crap!' }));
  // The name and border are missing from the fresh model, so they must be cleared rather than kept
  // from before.
  expect([shown.name, shown.text, shown.avatar.borderColor]).toEqual([
    undefined,
    'Frumos crap!',
    undefined,
  ]);
});

// Units are cut down, not rounded: 59 minutes and 59 seconds are still 59 minutes. The negative
// row is a date in the future, as when two clocks disagree, and reads as now. Romanian puts "de"
// after 59 but not after 19, hence both rows.
test.each<[number, string]>([
  [-300, 'Acum'],
  [59.9, 'Acum'],
  [60, 'Acum un minut'],
  [19 * 60, 'Acum 19 minute'],
  [59 * 60 + 59, 'Acum 59 de minute'],
  [3600, 'Acum o oră'],
  [25 * 3600, 'Acum o zi'],
  [101 * 24 * 3600, 'Acum 3 luni'],
])('tells a date %d seconds ago as "%s"', (seconds, text) => {
  // Stops the clock, so that the date built here and the one it is compared with share the same
  // now. Months count from zero, so this is noon on 12 May. 101 days earlier is 31 January: three
  // full months, though the month numbers differ by four.
  jest.useFakeTimers({ now: new Date(2025, 4, 12, 12) });
  expect(localizedTimeAgo(new Date(Date.now() - seconds * 1000))).toBe(text);
  jest.useRealTimers();
});

it('tells nothing of a date that is none', () => {
  // An invalid date is still an object, so a check for undefined alone would let it through.
  expect([localizedTimeAgo(undefined), localizedTimeAgo(new Date(NaN))]).toEqual([
    undefined,
    undefined,
  ]);
});
