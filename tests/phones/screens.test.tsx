import { draw, unclearViews, viewsNamed, viewWith } from './support/screen';
import { lumaroBackend } from '../../local-backend/lumaroBackend';
import { SceneTag } from '@/core/SceneTag';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { SQLManager } from '@/data/local/SQLManager';
import { Location } from '@/data/models/Location';
import { User } from '@/data/models/User';
import { mainScenes } from '@/navigation/shell/mainScenes';
import { StackNavigator } from '@/navigation/shell/StackNavigator';
import { readQuery } from '@/platform/cloud/documents';
import { loadSampleWorld } from '../support/sampleWorld';
import { useLocalBackend } from '../support/useLocalBackend';
import { crashes } from './support/device';
import { signIn } from './support/signIn';

useLocalBackend({ backend: lumaroBackend }, loadSampleWorld);

/** Something for every screen. */
const params: Record<string, unknown> = {
  entity: { type: 'catch', id: 'c1' },
  selectedIds: [],
  images: [],
  selectedIndex: 0,
  isPrivate: false,
  location: new Location(44.7, 26.2),
};

beforeAll(async () => {
  const userId = await signIn();
  const { development } = TaskEnvironment;
  TaskConfigurator.instance.environment = development;
  SQLManager.instance.initialize(development);
  await SQLManager.instance.setupDatabase();
  User.currentUser = await TaskConfigurator.instance.userTask().fetchUser(userId);
  const firstOf = async (collection: string) => (await readQuery({ collection, limit: 1 }))[0]?.id;
  params.userId = userId;
  params.catchId = await firstOf('catches');
  params.postId = await firstOf('user_posts');
  params.fishingWaterId = await firstOf('fishing_waters');
  params.fishingSpotId = await firstOf('fishing_spots');
});

/** Several screens call it the same, whatever they are about. */
function subjectOf(name: SceneTag) {
  const about = (type: string, id: unknown) => ({ type, id });
  if (/^(Catches|Posts|FishingSpots|Follow)/.test(name)) return about('user', params.userId);
  if (name.includes('Post')) return about('user_post', params.postId);
  if (name.includes('Review')) return about('fishing_spot', params.fishingSpotId);
  return about('catch', params.catchId);
}

test.each(mainScenes.map(({ name }) => name))('%s opens', async (name) => {
  const navigator = (
    <StackNavigator
      key={name}
      initialRouteName={SceneTag.SearchUsersScene}
      openedRoute={{ name, params: { ...params, ...subjectOf(name) } }}
      scenes={mainScenes}
    />
  );
  await draw(navigator);
  // For what the backend answers.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(crashes.splice(0)).toEqual([]);
  expect(viewWith('text')).toBeDefined();
  expect(unclearViews()).toEqual([]);
  // An iPhone would close the screen when the map is moved to the right.
  const screen = viewsNamed(/^RNSScreen$/).at(-1);
  if (viewWith('zoomEnabled', true)) expect(screen?.props?.fullScreenSwipeEnabled).toBe('false');
  // A tap on an iPhone's clock scrolls nothing where two views would take it.
  const sideways = viewsNamed(/ScrollView$/).filter(({ props }) => props?.alwaysBounceHorizontal);
  expect(sideways.every(({ props }) => props?.scrollsToTop === false)).toBe(true);
});
