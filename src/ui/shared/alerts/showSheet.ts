import type { ImageRequireSource } from 'react-native';
import type { SceneRouter } from '@/navigation/SceneRouter';
import { ActionSheetScene } from '@/ui/kit/modals/ActionSheetScene';

export interface Choice {
  title: string;
  image?: ImageRequireSource;
  onPress(): void;
}

/** Offers what can be done. The sheet closes with the choice. */
export function showSheet(router: SceneRouter, choices: Choice[]) {
  const actions = choices.map(({ title, image, onPress }) => {
    const closeAndGoOn = () => {
      router.dismissActionSheetScene();
      onPress();
    };
    return new ActionSheetScene.Action(closeAndGoOn, title, image);
  });
  router.showActionSheetScene(actions);
}
