import { useState } from 'react';
import { SceneTag } from '@/core/SceneTag';
import { Location } from '@/data/models/Location';
import { addressedScene } from '@/platform/addressedScene';
import { mainScenes } from './mainScenes';
import type { OpenedRoute } from './Scene';
import { StackNavigator } from './StackNavigator';

export function MainStackNavigator() {
  const [openedRoute] = useState(addressedRoute);
  return (
    <StackNavigator
      initialRouteName={SceneTag.MainScene}
      openedRoute={openedRoute}
      scenes={mainScenes}
    />
  );
}

function addressedRoute(): OpenedRoute | undefined {
  const scene = addressedScene();
  if (!scene) return undefined;
  const params = JSON.parse(scene.parameters, (name, value) =>
    name === 'location' ? new Location(value.latitude, value.longitude) : value,
  );
  return { name: scene.name, params };
}
