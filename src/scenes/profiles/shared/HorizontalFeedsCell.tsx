import { PureComponent } from 'react';
import {
  ActivityIndicator,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { SectionTitleCell } from '@/ui/kit/lists/SectionTitleCell';
import { SidewaysScroll } from '@/ui/kit/lists/SidewaysScroll';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { HorizontalFeedItemView } from './HorizontalFeedItemView';
import { HorizontalFeedPlaceholderView } from './HorizontalFeedPlaceholderView';
import { OutlinedButton } from './OutlinedButton';
import type { StripName } from './strips';

const { constant } = ApplicationConstraints;

/** A fraction of the strip's width: this near to its end the next page is asked for. */
const END_THRESHOLD = 0.5;

/** What somebody has of one kind: small squares side by side, and the way to all of them. */
export class HorizontalFeedsCell extends PureComponent<HorizontalFeedsCell.Props> {
  private width = 0;
  private contentWidth = 0;
  private offset = 0;

  private readonly onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    this.width = nativeEvent.layout.width;
    this.checkEnd();
  };

  /** Also when tiles have gone: what is left may not even fill the strip. */
  private readonly onContentSizeChange = (width: number) => {
    this.contentWidth = width;
    this.checkEnd();
  };

  private readonly onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.offset = nativeEvent.contentOffset.x;
    this.checkEnd();
  };

  private checkEnd() {
    const { width, contentWidth, offset } = this;
    if (width === 0 || contentWidth === 0) return;
    const { name, interactor } = this.props;
    const hiddenWidth = contentWidth - width - offset;
    if (hiddenWidth < width * END_THRESHOLD) interactor.shouldFetchFeeds(name);
  }

  private renderTiles() {
    const { name, model, interactor } = this.props;
    const { title, tiles, placeholder, placeholderCount = 0 } = model;
    return (
      <SidewaysScroll
        accessibilityRole="list"
        accessibilityLabel={title}
        onLayout={this.onLayout}
        onContentSizeChange={this.onContentSizeChange}
        onScroll={this.onScroll}
        scrollEventThrottle={100}
        contentContainerStyle={styles.tiles}
      >
        {tiles.map((tile) => (
          <HorizontalFeedItemView
            key={tile.id}
            model={tile}
            onPress={(id) => interactor.shouldOpenFeed(name, id)}
          />
        ))}
        {placeholder &&
          Array.from({ length: placeholderCount }, (_, index) => (
            <HorizontalFeedPlaceholderView
              key={index}
              model={placeholder}
              onPress={() => interactor.shouldAddFeed?.(name)}
            />
          ))}
      </SidewaysScroll>
    );
  }

  override render() {
    const { name, model, interactor } = this.props;
    const { title, isLoading, buttonTitle } = model;
    return (
      <View>
        <View style={styles.header}>
          <SectionTitleCell title={title} />
          {isLoading && (
            <ActivityIndicator
              color={ApplicationStyle.colors.primary}
              style={styles.activityIndicator}
            />
          )}
        </View>
        <RowGroup>
          <View>
            {this.renderTiles()}
            {buttonTitle !== undefined && (
              <OutlinedButton
                title={buttonTitle}
                onPress={() => interactor.shouldOpenAllFeeds(name)}
              />
            )}
          </View>
        </RowGroup>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  header: { marginBottom: constant.x4 },
  activityIndicator: { position: 'absolute', end: constant.x16, top: 0, bottom: 0 },
  tiles: {
    gap: constant.x8,
    // As high while there is no tile yet: nothing moves when they come.
    minHeight: HorizontalFeedItemView.size + 2 * constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
});

export namespace HorizontalFeedsCell {
  export interface Props {
    name: StripName;
    model: Model;
    interactor: Interactor;
  }

  export interface Interactor {
    shouldOpenFeed(strip: StripName, id: string): void;
    shouldAddFeed?(strip: StripName): void;
    shouldOpenAllFeeds(strip: StripName): void;
    /** The end of the strip comes near. */
    shouldFetchFeeds(strip: StripName): void;
  }

  export interface Model {
    readonly title: string;
    readonly isLoading: boolean;
    readonly tiles: HorizontalFeedItemView.Model[];
    /** Stands in the places that are still free. */
    readonly placeholder?: HorizontalFeedPlaceholderView.Model;
    readonly placeholderCount?: number;
    /** Of the way to all of them; absent where the strip shows them all. */
    readonly buttonTitle?: string;
  }
}
