import { StyleSheet, View } from 'react-native';
import type { Announcement } from '@/data/models/Announcement';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { Pager } from '@/platform/Pager';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { PageIndicatorView } from '@/ui/shared/cards/PageIndicatorView';
import type { FeedHeaderView } from './FeedHeaderView';
import { FeedStyle } from './FeedStyle';

const { constant } = ApplicationConstraints;
const { colors, images } = ApplicationStyle;

/** Notices to swipe through, one a page. Its owner turns the pages, too. */
export class FeedAnnouncementsView extends ModelView<
  FeedAnnouncementsView,
  FeedAnnouncementsView.Props
> {
  private readonly onSettle = (index: number) =>
    this.props.delegate.feedHeaderViewOnScrollAnnouncement(index);

  private renderPage(announcement: Announcement, index: number) {
    const { announcementTitle, announcementSubtitle } = FeedStyle.instance;
    return (
      <TouchableView
        key={index}
        accessibilityLabel={ApplicationLocalization.instance.announcementAccessibilityLabel}
        onPress={() => this.props.delegate.feedHeaderViewOnPressAnnouncement(announcement)}
        style={styles.page}
      >
        <PictureView
          source={images.defaultAnnouncementIcon}
          resizeMode="center"
          style={styles.icon}
        />
        <View style={styles.texts}>
          <TextView style={announcementTitle}>{announcement.title}</TextView>
          <TextView style={announcementSubtitle}>{announcement.subtitle}</TextView>
        </View>
        <PictureView
          source={images.disclosureIcon}
          resizeMode="contain"
          tintColor={colors.primaryDark}
          style={styles.disclosure}
        />
      </TouchableView>
    );
  }

  private renderDots() {
    const { announcements, selectedIndex } = this.props.model;
    if (announcements.length < 2) return null;
    const dots = Object.assign(new PageIndicatorView.Model(announcements.length, selectedIndex), {
      backgroundColor: colors.transparent,
      selectedPageColor: colors.primaryLight,
      unselectedPageColor: colors.gray,
    });
    return <PageIndicatorView model={dots} style={styles.dots} />;
  }

  override render() {
    const { announcements, selectedIndex } = this.props.model;
    return (
      <View
        accessibilityLabel={ApplicationLocalization.instance.announcementsAccessibilityLabel}
        style={styles.content}
      >
        <Pager page={selectedIndex} onSettle={this.onSettle}>
          {announcements.map((announcement, index) => this.renderPage(announcement, index))}
        </Pager>
        {this.renderDots()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  content: {
    backgroundColor: colors.white,
    borderTopWidth: constant.xHairline,
    borderBottomWidth: constant.xHairline,
    borderColor: colors.gray,
  },
  page: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  icon: { width: constant.x32, height: constant.x32 },
  texts: { flex: 1 },
  disclosure: { width: constant.x16, height: constant.x16 },
  dots: { alignSelf: 'center', marginBottom: constant.x8 },
});

export namespace FeedAnnouncementsView {
  export interface Props {
    model: Model;
    delegate: FeedHeaderView.Delegate;
  }

  export class Model {
    viewInterface?: FeedAnnouncementsView;

    constructor(
      readonly announcements: Announcement[],
      public selectedIndex: number,
    ) {}
  }
}
