import { StyleSheet, View } from 'react-native';
import type { County } from '@/data/models/County';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { SidewaysScroll } from '@/ui/kit/lists/SidewaysScroll';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { FishingWatersLocalization } from './FishingWatersLocalization';
import { FishingWatersStyle } from './FishingWatersStyle';

const { constant } = ApplicationConstraints;
const style = FishingWatersStyle.instance.privateHeaderView;
const { backgroundColor, separatorColor } = FishingWatersStyle.instance.headerView;

/** The counties with private waters, to swipe through. One of them is selected, or all. */
export class FishingWatersPrivateHeaderView extends ModelView<
  FishingWatersPrivateHeaderView,
  FishingWatersPrivateHeaderView.Props
> {
  private renderCounty(title: string, county?: County) {
    const isSelected = county === this.props.model.selectedCounty;
    const borderColor = isSelected ? style.selectedBorderColor : style.borderColor;
    return (
      <TouchableView
        key={county?.uuid ?? ''}
        accessibilityRole="radio"
        aria-checked={isSelected}
        accessibilityLabel={title}
        onPress={() => this.props.onPressCounty(county)}
        style={styles.reach}
      >
        <View style={[styles.county, { borderColor }]}>
          <TextView style={isSelected ? style.selectedTitleStyle : style.titleStyle}>
            {title}
          </TextView>
        </View>
      </TouchableView>
    );
  }

  override render() {
    const { isVisible, counties } = this.props.model;
    if (counties.length === 0) return null;
    const { countyPrivateFishingWatersCount } = FishingWatersLocalization.instance;
    return (
      <View aria-hidden={!isVisible} style={[styles.strip, !isVisible && styles.hidden]}>
        <SidewaysScroll contentContainerStyle={styles.counties}>
          {this.renderCounty(ApplicationLocalization.instance.romaniaTitle)}
          {counties.map((county) => {
            const count = county.privateFishingWatersCount.toLocaleString();
            const title = countyPrivateFishingWatersCount(county.name ?? '', count);
            return this.renderCounty(title, county);
          })}
        </SidewaysScroll>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  strip: {
    height: constant.x50,
    backgroundColor,
    borderBottomWidth: constant.xHairline,
    borderColor: separatorColor,
  },
  // It stays, so that it comes back with the selected county in view.
  hidden: { height: 0, borderBottomWidth: 0, overflow: 'hidden' },
  counties: { paddingHorizontal: constant.x12 },
  reach: { paddingVertical: constant.x8, paddingHorizontal: constant.x4 },
  county: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: constant.x8,
    borderWidth: constant.x1,
    borderRadius: constant.x8,
  },
});

export namespace FishingWatersPrivateHeaderView {
  export interface Props {
    model: Model;
    /** Without a county all of them count. */
    onPressCounty(county: County | undefined): void;
  }

  export class Model {
    readonly isVisible: boolean = true;
    readonly counties: County[] = [];
    readonly selectedCounty?: County;
    viewInterface?: FishingWatersPrivateHeaderView;
  }
}
