/*
 * Stacks the announcements above the active users and leaves out a part that is empty. As a pure
 * component it compares model and delegate by identity, so a changed header has to come as a new
 * model, while a page turn is redrawn further down, by the announcements' own view. Both parts
 * report to the one delegate.
 */
import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Announcement } from '@/data/models/Announcement';
import type { User } from '@/data/models/User';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { FeedActiveUsersView } from './FeedActiveUsersView';
import { FeedAnnouncementsView } from './FeedAnnouncementsView';

/** What scrolls with the feed above its first card. */
export class FeedHeaderView extends PureComponent<FeedHeaderView.Props> {
  override render() {
    const { model, delegate } = this.props;
    const { announcements, activeUsers } = model;
    // The length is compared with 0 because a bare 0 before && would itself be rendered, and React
    // Native accepts no number outside a text.
    return (
      <View style={styles.parts}>
        {announcements.announcements.length > 0 && (
          <FeedAnnouncementsView model={announcements} delegate={delegate} />
        )}
        {activeUsers.length > 0 && <FeedActiveUsersView users={activeUsers} delegate={delegate} />}
      </View>
    );
  }
}

const { constant } = ApplicationConstraints;

const styles = StyleSheet.create({
  parts: { paddingTop: constant.x16, gap: constant.x16 },
});

export namespace FeedHeaderView {
  export interface Props {
    model: Model;
    delegate: Delegate;
  }

  export interface Delegate {
    feedHeaderViewAnnouncementsOnPressAnnouncement(announcement: Announcement): void;
    /** A swipe came to rest on another announcement. */
    feedHeaderViewAnnouncementsOnScrollAnnouncement(index: number): void;
    feedHeaderViewActiveUsersOnPressTitle(): void;
    feedHeaderViewActiveUsersOnPressUser(user: User): void;
  }

  export class Model {
    /**
     * Both parts start empty. The presenter later puts another header model in place of this one.
     */
    readonly announcements = new FeedAnnouncementsView.Model([], 0);
    readonly activeUsers: FeedActiveUsersView.Item[] = [];
  }
}
