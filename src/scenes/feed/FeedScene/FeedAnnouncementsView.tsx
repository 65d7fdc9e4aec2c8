/*
 * Shows announcements as pages to swipe through, with dots beneath, and reports swipes and presses
 * to the delegate. The selected page is held in the model and not in the view: a settled swipe
 * goes out through the delegate, and pager and dots follow the index that comes back in the model.
 * A swipe and a page turned from outside thus end in the same state.
 */
import { StyleSheet, View } from 'react-native';
import { fill } from '@/core/helpers/fill';
import type { Announcement } from '@/data/models/Announcement';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { Pager } from '@/platform/views/Pager';
import { ModelView } from '@/ui/kit/base/ModelView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { PageIndicatorView } from '@/ui/shared/cards/PageIndicatorView';
import { FeedAnnouncementView } from './FeedAnnouncementView';
import type { FeedHeaderView } from './FeedHeaderView';
import { FeedStyle } from './FeedStyle';

const { constant } = ApplicationConstraints;
const style = FeedStyle.instance.announcementsView;

/** Notices to swipe through, one a page. Its owner turns the pages, too. */
export class FeedAnnouncementsView extends ModelView<
  FeedAnnouncementsView,
  FeedAnnouncementsView.Props
> {
  /**
   * A field rather than an arrow in render, so the pager gets the same function each time. It
   * looks up the delegate only when called.
   */
  private readonly onSettle = (index: number) =>
    this.props.delegate.feedHeaderViewAnnouncementsOnScrollAnnouncement(index);

  /**
   * One announcement or none needs no dots. The dots' model is built at each render from the same
   * count and index as the pager, so the two agree.
   */
  private renderDots() {
    const { announcements, selectedIndex } = this.props.model;
    if (announcements.length < 2) return null;
    const dots = fill(new PageIndicatorView.Model(announcements.length, selectedIndex), {
      backgroundColor: style.pageIndicatorBackgroundColor,
      selectedPageColor: style.pageIndicatorSelectedPageColor,
      unselectedPageColor: style.pageIndicatorUnselectedPageColor,
    });
    return <PageIndicatorView model={dots} style={styles.dots} />;
  }

  override render() {
    const { model, delegate } = this.props;
    const { announcements, selectedIndex } = model;
    // Pages are keyed by position. That is enough here, as FeedAnnouncementView has no state that
    // could end up with another announcement.
    return (
      <View
        accessibilityLabel={ApplicationLocalization.instance.announcementsAccessibilityLabel}
        style={styles.content}
      >
        <Pager page={selectedIndex} onSettle={this.onSettle}>
          {announcements.map((announcement, index) => (
            <FeedAnnouncementView
              key={index}
              announcement={announcement}
              onPress={() => delegate.feedHeaderViewAnnouncementsOnPressAnnouncement(announcement)}
            />
          ))}
        </Pager>
        {this.renderDots()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: {
    backgroundColor: style.backgroundColor,
    borderTopWidth: constant.xHairline,
    borderBottomWidth: constant.xHairline,
    borderColor: style.separatorColor,
  },
  dots: { alignSelf: 'center', marginBottom: constant.x8 },
});

export namespace FeedAnnouncementsView {
  export interface Props {
    model: Model;
    delegate: FeedHeaderView.Delegate;
  }

  export class Model {
    /**
     * Optional because the model is built before its view, and for an empty list FeedHeaderView
     * mounts no view at all.
     */
    viewInterface?: FeedAnnouncementsView;

    /**
     * The index counts from 0. Both fields are readonly to whoever holds the model; a page turn
     * goes through redraw in the presenter.
     */
    constructor(
      readonly announcements: Announcement[],
      readonly selectedIndex: number,
    ) {}
  }
}
