import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useIsFocused,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leaveApp, observeBackKey } from '@/platform/backKey';
import { covered } from '@/platform/views/covered';
import { RouteNavigation } from './RouteNavigation';
import type { Scene } from './Scene';

interface Props {
  scene: Scene;
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

/** Makes its screen once. From then on the screen alone decides when it is drawn. */
export function OpenedScene({ scene, navigation, route }: Props) {
  const [screen] = useState(() => scene.open(new RouteNavigation(navigation, route.key), route));

  // What can't be swiped away is not left with the back key either: the key leaves the app.
  useEffect(() => {
    if (scene.gestureEnabled) return undefined;
    return observeBackKey(() => {
      if (!navigation.isFocused() || !navigation.canGoBack()) return false;
      leaveApp();
      return true;
    });
  }, [scene, navigation]);

  return (
    <View {...covered(!useIsFocused())} style={styles.screen}>
      {screen}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
