import { StyleSheet, View } from 'react-native';
import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { reach } from '@/ui/kit/base/reach';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import type { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { SidewaysScroll } from '@/ui/kit/lists/SidewaysScroll';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { TextView } from '@/ui/kit/text/TextView';
import { FeedActiveUserCell } from './FeedActiveUserCell';
import type { FeedHeaderView } from './FeedHeaderView';
import { FeedLocalization } from './FeedLocalization';
import { FeedStyle } from './FeedStyle';

const { constant } = ApplicationConstraints;
const style = FeedStyle.instance.activeUsersView;

interface Props {
  users: FeedActiveUsersView.Item[];
  delegate: FeedHeaderView.Delegate;
}

/** A strip of the people with most points, which leads to the leaderboard. */
export function FeedActiveUsersView({ users, delegate }: Props) {
  const { activeUsersAccessibilityLabel, feedActiveUsersAccessibilityLabel } =
    ApplicationLocalization.instance;
  return (
    <View accessibilityLabel={feedActiveUsersAccessibilityLabel} style={styles.content}>
      <TouchableView
        accessibilityLabel={activeUsersAccessibilityLabel}
        onPress={() => delegate.feedHeaderViewActiveUsersOnPressTitle()}
        style={styles.title}
      >
        <TextView style={style.titleStyle}>{FeedLocalization.instance.activeUsersTitle}</TextView>
        <PictureView
          source={style.activeUsersImage}
          resizeMode="contain"
          tintColor={style.imageTintColor}
          style={styles.disclosure}
        />
      </TouchableView>
      <SidewaysScroll keyboardShouldPersistTaps="always" contentContainerStyle={styles.users}>
        {users.map(({ user, name, avatar }) => (
          <FeedActiveUserCell
            key={user.uuid}
            avatar={avatar}
            name={name}
            onPress={() => delegate.feedHeaderViewActiveUsersOnPressUser(user)}
          />
        ))}
      </SidewaysScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    backgroundColor: style.backgroundColor,
    borderTopWidth: constant.xHairline,
    borderBottomWidth: constant.xHairline,
    borderColor: style.separatorColor,
    paddingVertical: constant.x8,
    gap: constant.x8,
  },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    ...reach({ top: constant.x8, bottom: constant.x8 }),
    paddingHorizontal: constant.x16,
  },
  disclosure: { width: constant.x16, height: constant.x16 },
  users: { paddingHorizontal: constant.x16, gap: constant.x16 },
});

export namespace FeedActiveUsersView {
  export interface Item {
    user: User;
    name: string | undefined;
    avatar: AvatarImageView.Model;
  }
}
