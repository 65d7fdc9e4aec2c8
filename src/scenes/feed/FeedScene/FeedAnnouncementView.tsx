/*
 * Draws a single announcement as one touchable row: a picture, the title above the subtitle, and a
 * disclosure picture at the end. It keeps no state, and a press goes straight to the callback from
 * the props. Pictures, text styles and the tint are read from the shared feed style once, when the
 * module loads.
 */
import { StyleSheet, View } from 'react-native';
import { commaSeparated } from '@/core/helpers/commaSeparated';
import type { Announcement } from '@/data/models/Announcement';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { FeedStyle } from './FeedStyle';

const { constant } = ApplicationConstraints;
const style = FeedStyle.instance.announcementView;

interface Props {
  announcement: Announcement;
  onPress(): void;
}

/** One page of the announcements. */
export function FeedAnnouncementView({ announcement, onPress }: Props) {
  // The whole row is one touch target, so title and subtitle are joined for its accessibility
  // value. The leading picture comes from the style and is the same for each announcement.
  return (
    <TouchableView
      accessibilityLabel={ApplicationLocalization.instance.announcementAccessibilityLabel}
      aria-valuetext={commaSeparated(announcement.title, announcement.subtitle)}
      onPress={onPress}
      style={styles.page}
    >
      <PictureView
        source={style.defaultAnnouncementImage}
        resizeMode="center"
        style={styles.image}
      />
      <View style={styles.texts}>
        <TextView style={style.titleStyle}>{announcement.title}</TextView>
        <TextView style={style.subtitleStyle}>{announcement.subtitle}</TextView>
      </View>
      <PictureView
        source={style.disclosureImage}
        resizeMode="contain"
        tintColor={style.disclosureImageTintColor}
        style={styles.disclosure}
      />
    </TouchableView>
  );
}

/**
 * The texts get the width that the two pictures of fixed size, the gaps and the padding leave
 * over.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  image: { width: constant.x32, height: constant.x32 },
  texts: { flex: 1 },
  disclosure: { width: constant.x16, height: constant.x16 },
});
