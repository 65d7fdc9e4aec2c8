import { SceneTag } from '@/core/SceneTag';
import { NavigationManager } from '@/navigation/NavigationManager';
import { recordNavigation } from '../../../tests/support/recordNavigation';
import { authenticationScenes } from './authenticationScenes';
import { mainScenes } from './mainScenes';

/** Nothing leads to them: they come first, or stand in the main scene. */
const NEVER_OPENED = [
  SceneTag.AuthenticationScene,
  SceneTag.MainScene,
  SceneTag.FeedScene,
  SceneTag.FishingWatersScene,
  SceneTag.NotificationsScene,
  SceneTag.MyProfileScene,
];
const BESIDE_THE_APP = ['navigateToPhotoLibrary', 'navigateToCamera', 'navigateToMapDirections'];

test('every screen is registered once, and every way leads to one', () => {
  const { navigation, opened } = recordNavigation();
  const manager = new NavigationManager(navigation);
  const ways = Object.getOwnPropertyNames(NavigationManager.prototype).filter(
    (name) => name.startsWith('navigateTo') && !BESIDE_THE_APP.includes(name),
  );
  for (const way of ways) {
    const move: unknown = Reflect.get(manager, way);
    if (typeof move === 'function') move.call(manager);
  }
  const registered = [...authenticationScenes, ...mainScenes].map(({ name }) => name);
  expect(registered.sort()).toEqual(Object.values(SceneTag).sort());
  const names = opened.map(([name]) => name);
  expect([...names, ...NEVER_OPENED].sort()).toEqual(registered);
});
