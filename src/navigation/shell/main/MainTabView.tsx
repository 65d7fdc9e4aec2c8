import { StyleSheet, View } from 'react-native';
import { commaSeparated } from '@/core/helpers/commaSeparated';
import { tabRoles } from '@/platform/views/tabRoles';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { MainLocalization } from './MainLocalization';
import { MainModels } from './MainModels';
import { MainStyle } from './MainStyle';
import { MainTabActionView } from './MainTabActionView';

const { multiplier } = ApplicationConstraints;
const { Tab } = MainModels;
type Tab = MainModels.Tab;

/** The tab bar. */
export class MainTabView extends ModelView<MainTabView, MainTabView.Props> {
  private readonly style = MainStyle.instance.tabView;

  private renderTab(tab: MainModels.ScreenTab, title: string, image: number) {
    const { model, onTouchTab, onPressTab } = this.props;
    const isSelected = tab === model.selectedTab;
    const { tabNewsText } = MainLocalization.instance;
    const showDot = model.showDotTabs.includes(tab);
    return (
      <TouchableView
        accessibilityRole={tabRoles.tab}
        // Part of the label: Android would go on saying a value that is gone.
        accessibilityLabel={showDot ? commaSeparated(title, tabNewsText) : title}
        aria-selected={isSelected}
        onPressIn={() => onTouchTab(tab)}
        onPress={() => onPressTab(tab)}
        style={styles.tab}
      >
        <MainTabActionView image={image} title={title} isSelected={isSelected} showDot={showDot} />
      </TouchableView>
    );
  }

  private renderAdd() {
    return (
      <TouchableView
        accessibilityLabel={MainLocalization.instance.addTabTitle}
        onPress={() => this.props.onPressTab(Tab.add)}
        style={styles.tab}
      >
        <PictureView source={this.style.addImage} resizeMode="contain" style={styles.add} />
      </TouchableView>
    );
  }

  override render() {
    const texts = MainLocalization.instance;
    const { viewHeight, backgroundColor, separatorColor, separatorHeight } = this.style;
    return (
      <View style={{ backgroundColor }}>
        <View style={{ height: separatorHeight, backgroundColor: separatorColor }} />
        <View accessibilityRole={tabRoles.bar} style={[styles.bar, { height: viewHeight }]}>
          {this.renderTab(Tab.feed, texts.feedTabTitle, this.style.feedImage)}
          {this.renderTab(
            Tab.fishingWaters,
            texts.fishingWatersTabTitle,
            this.style.fishingWatersImage,
          )}
          {this.renderAdd()}
          {this.renderTab(
            Tab.notifications,
            texts.notificationsTabTitle,
            this.style.notificationsImage,
          )}
          {this.renderTab(Tab.profile, texts.profileTabTitle, this.style.profileImage)}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  add: { width: multiplier.x75, aspectRatio: 1 },
});

export namespace MainTabView {
  export interface Props {
    model: Model;
    /** The finger is still down. */
    onTouchTab(tab: MainModels.ScreenTab): void;
    onPressTab(tab: Tab): void;
  }
  export class Model {
    readonly showDotTabs: readonly Tab[] = [];
    viewInterface?: MainTabView;

    constructor(readonly selectedTab: Tab) {}
  }
}
