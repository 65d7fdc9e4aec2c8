import { SceneTag } from '@/core/SceneTag';
import { mainScenes } from './mainScenes';
import { StackNavigator } from './StackNavigator';

export function MainStackNavigator() {
  return <StackNavigator initialRouteName={SceneTag.MainScene} scenes={mainScenes} />;
}
