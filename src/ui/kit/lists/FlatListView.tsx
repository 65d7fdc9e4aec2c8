import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { keyboardDismissal } from '@/platform/views/keyboardDismissal';
import { ModelView } from '../base/ModelView';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { ListFooter } from './ListFooter';

/** A fraction of the list's height: this near to its end the next page is asked for. */
const END_THRESHOLD = 0.5;

/** In milliseconds: rows are drawn while the list moves, not only once it rests. */
const FRAME = 16;

const FROM_BOTTOM = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.1 };

/** The first row in sight, and where in the list it stands. */
interface TopRow {
  key: string;
  index: number;
  position: number;
}

interface PlacedRowProps extends ViewProps {
  index: number;
  onLayout(event: LayoutChangeEvent): void;
}

/** The vertical list of a screen. Its rows and their views come from the screen. */
export class FlatListView<Item> extends ModelView<FlatListView<Item>, FlatListView.Props<Item>> {
  private readonly style = ComponentsStyle.instance.flatList();
  private list: FlashListRef<Item> | null = null;
  private contentOffset?: number;
  private topRow?: TopRow;
  private reportedEnd?: string;
  private isAtTop = true;
  private footOffset = 0;
  /** Brought back to its end, an inverted list follows what comes until somebody scrolls up. */
  private staysAtEnd = false;
  private reversed: { items: Item[]; of: Item[] } = { items: [], of: [] };

  scrollToTop(): void {
    if (this.props.model.isInverted) this.scrollToEnd();
    else this.list?.scrollToOffset({ offset: 0, animated: false });
  }

  private scrollToEnd() {
    this.staysAtEnd = true;
    void this.list?.scrollToEnd({ animated: false });
  }

  private onReachEnd = () => {
    const { model, keyOf, onReachEnd } = this.props;
    const last = model.displayedItems.at(-1);
    if (last === undefined) return;
    const end = keyOf(last);
    if (end === this.reportedEnd) return;
    this.reportedEnd = end;
    onReachEnd?.();
  };

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser's event tells where the list is now, also later on.
    const { y } = nativeEvent.contentOffset;
    const pushed = this.pushed(y);
    // The rows stand in their new places, and the list is about to follow them.
    const isPushDue = !this.isAtTop && pushed !== 0 && y === this.contentOffset;
    const previous = isPushDue ? y : (this.contentOffset ?? 0) + pushed;
    if (y < previous) this.staysAtEnd = false;
    this.contentOffset = y;
    if (!isPushDue) this.topRow = this.findTopRow();
    if (this.isFarFromEnd(nativeEvent)) this.reportedEnd = undefined;
    this.isAtTop = y <= 0;
    this.props.onScroll?.(y, previous);
  };

  /** How far rows that came, went or grew above have moved the list on: nobody has scrolled. */
  private pushed(y: number): number {
    if (!this.topRow || this.contentOffset === undefined) return 0;
    const { key, index, position } = this.topRow;
    const rows = this.rows();
    const isThere = (row: Item | undefined) => row !== undefined && this.props.keyOf(row) === key;
    const now = isThere(rows[index]) ? index : rows.findIndex(isThere);
    const layout = now < 0 ? undefined : this.list?.getLayout(now);
    // Without the row that was there before, it can't be told who has moved.
    return layout ? layout.y - position : y - this.contentOffset;
  }

  private findTopRow(): TopRow | undefined {
    const index = Math.max(this.list?.getFirstVisibleIndex() ?? 0, 0);
    const row = this.rows()[index];
    const layout = this.list?.getLayout(index);
    return row && layout && { key: this.props.keyOf(row), index, position: layout.y };
  }

  private isFarFromEnd({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    const above = contentOffset.y;
    const below = contentSize.height - layoutMeasurement.height - above;
    const distance = this.props.model.isInverted ? above : below;
    return distance > layoutMeasurement.height * END_THRESHOLD;
  }

  private onScrollEndDrag = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.props.onScrollEndDrag?.(nativeEvent.contentOffset.y);
  };

  /** A short inverted list stands at the bottom, and its foot, which is above it, next to it. */
  private onCommitLayout = () => {
    if (!this.list || !this.props.model.isInverted) return;
    const { height } = this.list.getWindowSize();
    const rows = this.list.getChildContainerDimensions().height;
    const footOffset = Math.max(0, height - rows - this.list.getFirstItemOffset());
    if (footOffset === this.footOffset) return;
    this.footOffset = footOffset;
    this.reload();
  };

  /** An inverted list is drawn in reading order and starts at its end. */
  private rows(): Item[] {
    const { displayedItems, isInverted } = this.props.model;
    if (!isInverted) return displayedItems;
    if (this.reversed.of !== displayedItems) {
      this.reversed = { items: [...displayedItems].reverse(), of: displayedItems };
    }
    return this.reversed.items;
  }

  /**
   * New rows push the others down at the top; further below, reading goes on undisturbed. Never switch
   * `maintainVisibleContentPosition` off for it: once it is on again, iPhones scroll the list away.
   */
  override getSnapshotBeforeUpdate() {
    if (this.isAtTop && !this.props.model.isInverted) this.list?.prepareForLayoutAnimationRender();
    return null;
  }

  /** A row's size is told late, when the list may have got shorter: FlashList throws then. */
  private readonly PlacedRow = ({ onLayout, ...row }: PlacedRowProps) => (
    <View
      {...row}
      onLayout={(event) => {
        if (this.list?.getLayout(row.index)) onLayout(event);
      }}
    />
  );

  private renderList() {
    const { model, keyOf, typeOf, renderCell, renderHeader, onPressError } = this.props;
    const { isInverted } = model;
    const header = model.showHeader ? renderHeader?.() : null;
    const footer = <ListFooter model={model} onPressError={() => onPressError?.()} />;
    return (
      <FlashList
        ref={(list) => {
          this.list = list;
        }}
        data={this.rows()}
        keyExtractor={keyOf}
        getItemType={(item) => typeOf?.(item) ?? ''}
        renderItem={({ item }) => renderCell(item)}
        CellRendererComponent={this.PlacedRow}
        ListHeaderComponent={isInverted ? footer : header}
        ListHeaderComponentStyle={isInverted && { top: this.footOffset }}
        ListFooterComponent={isInverted ? header : footer}
        maintainVisibleContentPosition={isInverted ? FROM_BOTTOM : undefined}
        onEndReached={isInverted ? undefined : this.onReachEnd}
        onEndReachedThreshold={END_THRESHOLD}
        onStartReached={isInverted ? this.onReachEnd : undefined}
        onStartReachedThreshold={END_THRESHOLD}
        onCommitLayoutEffect={this.onCommitLayout}
        onScroll={this.onScroll}
        scrollEventThrottle={FRAME}
        onScrollEndDrag={this.onScrollEndDrag}
        onContentSizeChange={this.onContentSizeChange}
        accessibilityRole="list"
        accessibilityLabel={ApplicationLocalization.instance.listAccessibilityLabel}
        keyboardShouldPersistTaps="always"
        {...keyboardDismissal(model.keyboardDismissMode)}
        contentContainerStyle={{
          backgroundColor: this.style.backgroundColor,
          paddingBottom: model.bottomInset,
        }}
      />
    );
  }

  override componentDidUpdate(previous: Readonly<FlatListView.Props<Item>>): void {
    super.componentDidUpdate(previous);
    if (this.props.model.showEmptyState) this.returnToTop();
  }

  /** Without rows, or with too few to scroll: no event tells of it. */
  private returnToTop(): void {
    const { contentOffset } = this;
    if (contentOffset === undefined) return;
    this.contentOffset = undefined;
    this.isAtTop = true;
    this.props.onScroll?.(0, contentOffset);
  }

  private onContentSizeChange = (_: number, height: number) => {
    // A new row has its place only now.
    if (this.staysAtEnd) this.scrollToEnd();
    if (this.contentOffset === undefined || !this.list) return;
    if (height <= this.list.getWindowSize().height) this.returnToTop();
  };

  override render() {
    const { model, renderEmptyState } = this.props;
    const { showEmptyState, displayedItems } = model;
    // The rows of a new search can end where those of the last one did.
    if (showEmptyState || displayedItems.length === 0) this.reportedEnd = undefined;
    return (
      <View style={[styles.container, { backgroundColor: this.style.backgroundColor }]}>
        {showEmptyState ? renderEmptyState?.() : this.renderList()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  container: { flex: 1 },
});

export namespace FlatListView {
  export interface Rows<Item> {
    renderCell(item: Item): ReactElement;
    /** Rows of one type reuse each other's views; left out, all of them do. */
    typeOf?(item: Item): string | undefined;
    renderHeader?(): ReactElement | null;
    renderEmptyState?(): ReactElement | null | undefined;
    onScroll?(offset: number, previousOffset: number): void;
    onScrollEndDrag?(offset: number): void;
  }

  export interface Props<Item> extends Rows<Item> {
    model: Model<Item>;
    /** The same for as long as the row lives. */
    keyOf(item: Item): string;
    onReachEnd?(): void;
    onPressError?(): void;
  }

  export class Model<Item> {
    readonly displayedItems: Item[] = [];
    readonly isLoading: boolean = false;
    readonly noMoreItems: boolean = false;
    readonly noMoreItemsText?: string;
    readonly hasError: boolean = false;
    readonly errorText?: string;
    readonly showEmptyState: boolean = false;
    readonly showHeader: boolean = false;
    readonly isInverted: boolean = false;
    readonly keyboardDismissMode: 'none' | 'on-drag' | 'interactive' = 'none';
    /** Room below the last row. */
    readonly bottomInset: number = 0;
    viewInterface?: FlatListView<Item>;
  }
}
