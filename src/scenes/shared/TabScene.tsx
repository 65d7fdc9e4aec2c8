import type { TabProps } from '@/navigation/SceneProps';
import { RoutedScene } from './RoutedScene';

/** The screen of a tab. It lives as long as the main scene, whose alerts and sheets it shows. */
export abstract class TabScene<Model> extends RoutedScene<TabProps<Model>> {
  readonly modals = this.props.delegate?.modals;
}
