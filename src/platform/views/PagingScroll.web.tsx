import {
  Children,
  Component,
  type CSSProperties,
  createRef,
  type MouseEvent,
  type PointerEvent,
} from 'react';
import type { PagingScrollProps } from './PagingScroll.types';
import { settledPage } from './settledPage';

/** No event tells that scrolling has ended; this long without a movement, it has. */
const REST_DELAY = 120;
/** A mouse that moved less than this has clicked. */
const CLICK_RANGE = 6;
/** The part of a page by which a mouse must pull it to turn to the next one. */
const TURNING_POINT = 0.15;

const STYLE: CSSProperties = {
  display: 'flex',
  flexGrow: 1,
  minHeight: 0,
  overflowX: 'auto',
  overflowY: 'hidden',
  overscrollBehaviorX: 'contain',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
};

const PAGE_STYLE: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flexShrink: 0,
  scrollSnapAlign: 'start',
};

export class PagingScroll extends Component<PagingScrollProps> {
  private readonly element = createRef<HTMLDivElement>();
  private restTimer: ReturnType<typeof setTimeout> | undefined;
  /** Where the mouse took hold of the pages. Fingers scroll by themselves. */
  private hold: { x: number; offset: number } | null = null;
  private wasPulled = false;

  override componentDidMount() {
    this.scrollTo(this.props.initialOffset, false);
  }

  override componentWillUnmount() {
    clearTimeout(this.restTimer);
  }

  scrollTo(offset: number, slides: boolean) {
    this.element.current?.scrollTo({ left: offset, behavior: slides ? 'smooth' : 'instant' });
  }

  private readonly onScroll = () => {
    clearTimeout(this.restTimer);
    this.restTimer = setTimeout(this.onStandstill, REST_DELAY);
  };

  /** A finger may also hold the pages still halfway; that is no rest. */
  private readonly onStandstill = () => {
    const element = this.element.current;
    if (!element || this.hold) return;
    element.style.scrollSnapType = 'x mandatory';
    const { pageWidth, onRest } = this.props;
    const beyondPage = element.scrollLeft % pageWidth;
    if (Math.min(beyondPage, pageWidth - beyondPage) < 1) onRest(element.scrollLeft);
  };

  private readonly onPointerDown = ({ pointerType, clientX }: PointerEvent<HTMLDivElement>) => {
    if (pointerType !== 'mouse' || !this.element.current) return;
    this.hold = { x: clientX, offset: this.element.current.scrollLeft };
    this.wasPulled = false;
  };

  private readonly onPointerMove = (event: PointerEvent<HTMLDivElement>) => {
    const element = this.element.current;
    if (!this.hold || !element) return;
    const distance = this.hold.x - event.clientX;
    if (!this.wasPulled && Math.abs(distance) < CLICK_RANGE) return;
    if (!this.wasPulled) element.setPointerCapture(event.pointerId);
    this.wasPulled = true;
    element.style.scrollSnapType = 'none';
    element.scrollLeft = this.hold.offset + distance;
  };

  private readonly onPointerUp = () => {
    const element = this.element.current;
    if (!this.hold || !element) return;
    const { pageWidth } = this.props;
    const pull = (element.scrollLeft - this.hold.offset) / pageWidth;
    const turn = Math.abs(pull) > TURNING_POINT ? Math.sign(pull) : 0;
    const page = settledPage(this.hold.offset, pageWidth, element.childElementCount) + turn;
    this.hold = null;
    if (this.wasPulled) element.scrollTo({ left: page * pageWidth, behavior: 'smooth' });
  };

  /** A pull that ends over a page's picture didn't mean to press it. */
  private readonly onClickCapture = (event: MouseEvent) => {
    if (!this.wasPulled) return;
    this.wasPulled = false;
    event.stopPropagation();
    event.preventDefault();
  };

  override render() {
    return (
      <div
        ref={this.element}
        style={STYLE}
        onScroll={this.onScroll}
        onPointerDown={this.onPointerDown}
        onPointerMove={this.onPointerMove}
        onPointerUp={this.onPointerUp}
        onPointerCancel={this.onPointerUp}
        onClickCapture={this.onClickCapture}
        onDragStart={(event) => event.preventDefault()}
      >
        {Children.map(this.props.children, (page) => (
          <div style={{ ...PAGE_STYLE, width: this.props.pageWidth }}>{page}</div>
        ))}
      </div>
    );
  }
}
