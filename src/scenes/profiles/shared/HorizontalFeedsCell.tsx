import {
  ActivityIndicator,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { SectionTitleCell } from '@/ui/kit/lists/SectionTitleCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { HorizontalFeedItemView } from './HorizontalFeedItemView';
import { HorizontalFeedPlaceholderView } from './HorizontalFeedPlaceholderView';
import { OutlinedButton } from './OutlinedButton';

const { constant } = ApplicationConstraints;

/** A fraction of the strip's width: this near to its end the next page is asked for. */
const END_THRESHOLD = 0.5;

/** What somebody has of one kind: small squares side by side, and the way to all of them. */
export class HorizontalFeedsCell<Type> extends ModelCell<
  HorizontalFeedsCell<Type>,
  HorizontalFeedsCell.Props<Type>
> {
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
    const { model, delegate } = this.props;
    const hiddenWidth = contentWidth - width - offset;
    if (hiddenWidth < width * END_THRESHOLD) {
      delegate.horizontalFeedsCellOnReachEndList(this, model.type);
    }
  }

  private renderTiles() {
    const { model, delegate } = this.props;
    const { type, title, tiles, placeholder, placeholderCount } = model;
    return (
      <ScrollView
        horizontal
        accessibilityRole="list"
        accessibilityLabel={title}
        showsHorizontalScrollIndicator={false}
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
            onPress={(id) => delegate.horizontalFeedsCellOnPressFeed(this, type, id)}
          />
        ))}
        {placeholder &&
          Array.from({ length: placeholderCount }, (_, index) => (
            <HorizontalFeedPlaceholderView
              key={index}
              model={placeholder}
              onPress={() => delegate.horizontalFeedsCellOnPressPlaceholder?.(this, type)}
            />
          ))}
      </ScrollView>
    );
  }

  override render() {
    const { model, delegate } = this.props;
    const { type, title, isLoading, buttonTitle } = model;
    return (
      <View>
        <View style={styles.header}>
          <SectionTitleCell model={Object.assign(new SectionTitleCell.Model(), { title })} />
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
                onPress={() => delegate.horizontalFeedsCellOnPressButton(this, type)}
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
  export interface Props<Type> {
    model: Model<Type>;
    delegate: Delegate<Type>;
  }

  export interface Delegate<Type> {
    horizontalFeedsCellOnPressFeed(cell: HorizontalFeedsCell<Type>, type: Type, id: string): void;
    horizontalFeedsCellOnPressPlaceholder?(cell: HorizontalFeedsCell<Type>, type: Type): void;
    horizontalFeedsCellOnPressButton(cell: HorizontalFeedsCell<Type>, type: Type): void;
    horizontalFeedsCellOnReachEndList(cell: HorizontalFeedsCell<Type>, type: Type): void;
  }

  export class Model<Type> {
    title?: string;
    isLoading = false;
    tiles: HorizontalFeedItemView.Model[] = [];
    /** Stands in the places that are still free. */
    placeholder?: HorizontalFeedPlaceholderView.Model;
    placeholderCount = 0;
    /** Of the way to all of them; absent where the strip shows them all. */
    buttonTitle?: string;
    cellInterface?: HorizontalFeedsCell<Type>;

    /** The kind is told with every tap. */
    constructor(readonly type: Type) {}
  }
}
