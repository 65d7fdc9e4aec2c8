import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabShown } from '@/navigation/TabShown';
import { covered } from '@/platform/views/covered';
import { ModelView } from '@/ui/kit/base/ModelView';
import { MainStyle } from './MainStyle';

/** The screen of one tab. Hidden, it stays as it is, out of sight. */
export class MainTabContainerView extends ModelView<
  MainTabContainerView,
  MainTabContainerView.Props
> {
  override render() {
    const { model, children } = this.props;
    return (
      <View
        {...covered(!model.isVisible)}
        style={[styles.container, model.isVisible ? styles.shown : styles.hidden]}
      >
        {model.isStarted && <TabShown value={model.isVisible}>{children}</TabShown>}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  container: {
    ...StyleSheet.absoluteFill,
    backgroundColor: MainStyle.instance.backgroundColor,
  },
  shown: { zIndex: 1 },
  // What can't be seen is skipped; Android would draw all tabs, one over the other, at every frame.
  // Aside, for a tap on an iPhone's clock scrolls nothing while two lists lie on the screen.
  hidden: { zIndex: 0, opacity: 0, transform: [{ translateX: -10_000 }] },
});

export namespace MainTabContainerView {
  export interface Props {
    model: Model;
    children: ReactNode;
  }
  export class Model {
    /** Until then there is no screen that asks for anything. */
    readonly isStarted: boolean;
    viewInterface?: MainTabContainerView;

    constructor(readonly isVisible: boolean) {
      this.isStarted = isVisible;
    }
  }
}
