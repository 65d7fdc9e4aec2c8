import { Children, Component, createRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { PagerProps } from './Pager.types';
import { PagingScroll } from './PagingScroll';
import { screenWidth } from './screen';
import { settledPage } from './settledPage';

/** Whole pages side by side. Its owner holds the page in view and hears where a swipe ended. */
export class Pager extends Component<PagerProps, { pageWidth: number }> {
  override state = { pageWidth: screenWidth() };

  private readonly scroll = createRef<PagingScroll>();
  private pageInView = this.props.page;

  override componentDidUpdate() {
    if (this.props.page === this.pageInView) return;
    this.pageInView = this.props.page;
    this.scroll.current?.scrollTo(
      this.pageInView * this.state.pageWidth,
      this.props.slides ?? false,
    );
  }

  /** An unfolded phone is wider than it was, as is one whose owner wants everything smaller. */
  private readonly onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    // A covered page may have none.
    const isOther = width > 0 && Math.abs(width - this.state.pageWidth) >= 1;
    if (isOther) this.setState({ pageWidth: width });
  };

  private readonly onRest = (offset: number) => {
    this.pageInView = settledPage(
      offset,
      this.state.pageWidth,
      Children.count(this.props.children),
    );
    if (this.pageInView !== this.props.page) this.props.onSettle(this.pageInView);
  };

  override render() {
    const { pageWidth } = this.state;
    return (
      <View style={this.props.style} onLayout={this.onLayout}>
        <PagingScroll
          // With other pages it begins anew, at the one in view.
          key={pageWidth}
          ref={this.scroll}
          pageWidth={pageWidth}
          initialOffset={this.pageInView * pageWidth}
          bounces={this.props.bounces ?? false}
          onRest={this.onRest}
        >
          {this.props.children}
        </PagingScroll>
      </View>
    );
  }
}
