import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { SceneTag } from '@/core/SceneTag';
import { followStack } from '@/platform/browserHistory';
import { presentation } from '@/platform/views/presentation';
import { NavigationTheme } from '@/ui/kit/styles/NavigationTheme';
import { OpenedScene } from './OpenedScene';
import type { OpenedRoute, Scene } from './Scene';

const Stack = createNativeStackNavigator();

interface Props {
  initialRouteName: SceneTag;
  /** Lies above the initial one from the start. */
  openedRoute?: OpenedRoute;
  scenes: Scene[];
}

/** Screens on top of one another, each with a navigation bar of its own. */
export function StackNavigator({ initialRouteName, openedRoute, scenes }: Props) {
  const stack = useNavigationContainerRef();
  useEffect(() => followStack(stack), [stack]);
  const initialState = openedRoute && { routes: [{ name: initialRouteName }, openedRoute] };
  return (
    <NavigationContainer
      ref={stack}
      theme={NavigationTheme}
      initialState={initialState}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator
        initialRouteName={initialRouteName}
        screenOptions={{
          headerShown: false,
          contentStyle: { backgroundColor: NavigationTheme.colors.background },
        }}
      >
        {scenes.map((scene) => (
          <Stack.Screen
            key={scene.name}
            name={scene.name}
            options={{
              gestureEnabled: scene.gestureEnabled,
              presentation: presentation(scene.presentation),
              // Since iOS 26 a swipe from anywhere goes back, and may win over a move of the map.
              fullScreenGestureEnabled: scene.hasMap ? false : undefined,
            }}
          >
            {(props) => <OpenedScene scene={scene} {...props} />}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
