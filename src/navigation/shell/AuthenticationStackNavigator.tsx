import type { SceneTag } from '@/core/SceneTag';
import { authenticationScenes } from './authenticationScenes';
import { StackNavigator } from './StackNavigator';

export function AuthenticationStackNavigator({ initialRouteName }: { initialRouteName: SceneTag }) {
  return <StackNavigator initialRouteName={initialRouteName} scenes={authenticationScenes} />;
}
