import { SceneTag } from '@/core/SceneTag';
import { NavigationManager } from '@/navigation/NavigationManager';
import { recordNavigation } from '../../../tests/support/recordNavigation';
import { authenticationScenes } from './authenticationScenes';
import { mainScenes } from './mainScenes';

const FIRST_SCENES = [SceneTag.AuthenticationScene, SceneTag.MainScene];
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
  const registered = [...authenticationScenes, ...mainScenes].map(({ name }) => name).sort();
  expect(registered).toEqual(Object.values(SceneTag).sort());
  const names = opened.map(([name]) => name);
  expect([...names, ...FIRST_SCENES].sort()).toEqual(registered);
});
