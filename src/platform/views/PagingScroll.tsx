import { Children, Component, createRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  View,
} from 'react-native';
import { PageHoldContext } from './PageHoldContext';
import type { PagingScrollProps } from './PagingScroll.types';

export class PagingScroll extends Component<PagingScrollProps, { isHeld: boolean }> {
  override state = { isHeld: false };

  private readonly scrollView = createRef<ScrollViewInstance>();
  private readonly initialOffset = { x: this.props.initialOffset, y: 0 };
  private readonly hold = (isHeld: boolean) => this.setState({ isHeld });
  /** Where it was last told to go, until a finger takes it elsewhere. */
  private target: number | undefined;

  scrollTo(offset: number, slides: boolean) {
    this.target = offset;
    this.scrollView.current?.scrollTo({ x: offset, animated: slides });
  }

  private readonly onScrollBeginDrag = () => {
    this.target = undefined;
  };

  /** Android goes no further than the pages that there were when it was told. */
  private readonly onContentSizeChange = () => {
    if (this.target !== undefined) this.scrollTo(this.target, false);
  };

  private readonly onMomentumScrollEnd = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.props.onRest(event.nativeEvent.contentOffset.x);
  };

  /** A page let go exactly in its place has no momentum left that could end. */
  private readonly onScrollEndDrag = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = event.nativeEvent.contentOffset;
    if (Math.abs(x % this.props.pageWidth) < 1) this.props.onRest(x);
  };

  override render() {
    return (
      <ScrollView
        ref={this.scrollView}
        horizontal
        pagingEnabled
        scrollEnabled={!this.state.isHeld}
        contentOffset={this.initialOffset}
        showsHorizontalScrollIndicator={false}
        bounces={this.props.bounces}
        overScrollMode="never"
        // A tap on an iPhone's clock is meant for the list around it.
        scrollsToTop={false}
        onContentSizeChange={this.onContentSizeChange}
        onScrollBeginDrag={this.onScrollBeginDrag}
        onMomentumScrollEnd={this.onMomentumScrollEnd}
        onScrollEndDrag={this.onScrollEndDrag}
      >
        <PageHoldContext value={this.hold}>
          {Children.map(this.props.children, (page) => (
            <View style={{ width: this.props.pageWidth }}>{page}</View>
          ))}
        </PageHoldContext>
      </ScrollView>
    );
  }
}
