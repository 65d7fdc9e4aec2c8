import { Component } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { colorWithAlpha } from '@/ui/kit/styles/colors';

const { constant } = ApplicationConstraints;
const { primaryDarker, primaryLight, white } = ApplicationStyle.colors;

/** One dot a page, the page in view a little larger. */
export class PageIndicatorView extends Component<PageIndicatorView.Props> {
  override render() {
    const { model, style } = this.props;
    const {
      pages,
      selectedPage,
      backgroundColor = colorWithAlpha(primaryDarker, 0.6),
      selectedPageColor = primaryLight,
      unselectedPageColor = white,
    } = model;
    return (
      <View pointerEvents="none" style={[styles.pill, { backgroundColor }, style]}>
        {Array.from({ length: pages }, (_, page) => (
          <View
            key={page}
            style={
              page === selectedPage
                ? [styles.selectedDot, { backgroundColor: selectedPageColor }]
                : [styles.dot, { backgroundColor: unselectedPageColor }]
            }
          />
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    height: constant.x16,
    paddingHorizontal: constant.x16,
    borderRadius: constant.x8,
  },
  dot: { width: constant.x6, height: constant.x6, borderRadius: constant.x3 },
  selectedDot: { width: constant.x8, height: constant.x8, borderRadius: constant.x4 },
});

export namespace PageIndicatorView {
  export interface Props {
    model: Model;
    style?: StyleProp<ViewStyle>;
  }

  export class Model {
    readonly backgroundColor?: string;
    readonly selectedPageColor?: string;
    readonly unselectedPageColor?: string;

    constructor(
      readonly pages: number = 0,
      readonly selectedPage: number = 0,
    ) {}
  }
}
