import { Children, Component, createRef } from 'react';
import { View } from 'react-native';
import type { PagerProps } from './Pager.types';
import { PagingScroll } from './PagingScroll';
import { screenWidth } from './screen';
import { settledPage } from './settledPage';

/** Whole pages side by side. Its owner holds the page in view and hears where a swipe ended. */
export class Pager extends Component<PagerProps> {
  private readonly scroll = createRef<PagingScroll>();
  private readonly pageWidth = this.props.pageWidth ?? screenWidth();
  private pageInView = this.props.page;

  override componentDidUpdate() {
    if (this.props.page === this.pageInView) return;
    this.pageInView = this.props.page;
    this.scroll.current?.scrollTo(this.pageInView * this.pageWidth, this.props.slides ?? false);
  }

  private readonly onRest = (offset: number) => {
    this.pageInView = settledPage(offset, this.pageWidth, Children.count(this.props.children));
    if (this.pageInView !== this.props.page) this.props.onSettle(this.pageInView);
  };

  override render() {
    return (
      <View style={this.props.style}>
        <PagingScroll
          ref={this.scroll}
          pageWidth={this.pageWidth}
          initialOffset={this.pageInView * this.pageWidth}
          bounces={this.props.bounces ?? false}
          onRest={this.onRest}
        >
          {this.props.children}
        </PagingScroll>
      </View>
    );
  }
}
